import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { useBiometrics } from '@/app/sign-in/biometrics/useBiometrics';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { DarkFlag, Navigation, NavigationState } from '@/app/vocabulary';
import { links } from '@/platform/links';
import { useStepSubmit } from '../steps/useStepSubmit';
import type { Registration } from './createAccountSchema';
import { useRegisterOnboardingUser } from './useRegisterOnboardingUser';

/** Registers once, and hands the new user over to the signed-in stack. */
export function useCreateAccount() {
  const signUp = useSignUpForm();
  const { setNavigationState } = useNavigationContext();
  const { getStringFeatureFlag } = useFeatureFlag();
  const { enqueueSnackbar, removeSnackbars } = useOverlay();
  const { parseAndLogError } = useParseError(Navigation.SignUpCreateAccount);
  const { registerOnboardingUser } = useRegisterOnboardingUser();
  const { setAutomaticBiometricLogin } = useBiometrics();
  const { submitStep, busy } = useStepSubmit({ repeatable: false });

  useStayOnScreen(busy);

  function openWaitlist(address: string) {
    removeSnackbars();
    links
      .open(address)
      .catch((failure: unknown) => enqueueSnackbar({ body: parseAndLogError(failure) }));
  }

  async function register(registration: Registration) {
    signUp.setFirstName(registration.firstName);
    signUp.setLastName(registration.lastName);
    signUp.setEmail(registration.email);
    signUp.setPassword(registration.password);
    await registerOnboardingUser(registration);
    // The phone may hold somebody else's key, which must not be asked for as soon as this session ends.
    void setAutomaticBiometricLogin(false);
    await setNavigationState(NavigationState.Registered);
  }

  function createAccount(registration: Registration) {
    const waitlistAddress = getStringFeatureFlag(DarkFlag.TurnOnInvestorRegistrationWaitlist);
    if (waitlistAddress) openWaitlist(waitlistAddress);
    else submitStep(() => register(registration));
  }

  return { createAccount, busy };
}
