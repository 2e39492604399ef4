import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { asRequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useUpdateUser } from '@/app/sign-in/account-changes/useUpdateUser';
import { useInitiateSmsVerification } from '@/app/sign-in/contact-verification/useInitiateSmsVerification';
import { useOnboardingNextSteps } from '@/app/sign-in/contact-verification/useOnboardingNextSteps';
import { useOpenContactVerification } from '@/app/sign-in/contact-verification/useOpenContactVerification';
import { useOpenMfaVerification } from '@/app/sign-in/mfa/useOpenMfaVerification';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import {
  MfaMutation,
  Navigation,
  OnboardingNextStepsState,
  SnackbarType,
  strings,
} from '@/app/vocabulary';
import { canBeVerified, phoneInput, type PhoneValues } from './phoneForm';

const IMPLAUSIBLE_NUMBER = /not a plausible e164 phone number/i;

export function useSavePhone() {
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const { accountSecureId } = useAccounts();
  const { onboardingNextSteps } = useOnboardingNextSteps();
  const { updateUser } = useUpdateUser(Navigation.EditMobilePhone);
  const { initiateSmsVerification } = useInitiateSmsVerification();
  const openMfaVerification = useOpenMfaVerification();
  const openContactVerification = useOpenContactVerification();
  const { submit, busy } = useSubmitGuard({ repeatable: true });

  const wasNeverVerified = onboardingNextSteps?.smsVerified === OnboardingNextStepsState.NotStarted;

  function showFailure(thrown: unknown) {
    const { text, handled } = asRequestFailure(thrown);
    if (handled) return;
    enqueueSnackbar({
      body: IMPLAUSIBLE_NUMBER.test(text) ? 'Your phone number was not recognized.' : text,
    });
  }

  async function verifyBySms() {
    const verification = await initiateSmsVerification({ accountSecureId });
    openContactVerification({ shouldVerifyEmail: false, ...verification });
  }

  function returnToSecurity() {
    enqueueSnackbar({
      type: SnackbarType.Success,
      body: strings.SECURITY.SUCCESSFUL_CHANGE,
      testID: 'mobilePhoneNumberSnackbar',
    });
    // The user may have gone back while the request was out.
    if (navigation.isFocused()) navigation.popTo(Navigation.Security);
  }

  function save(values: PhoneValues) {
    const user = phoneInput(values);

    return submit(() => updateUser({ input: { user } }), {
      async onSuccess(attempt) {
        if (attempt) {
          return openMfaVerification(attempt, { mfaMutationType: MfaMutation.UpdateUser, ...user });
        }
        if (wasNeverVerified && canBeVerified(values.country)) {
          await verifyBySms().catch(showFailure);
        } else {
          returnToSecurity();
        }
      },
      onFailure: showFailure,
    });
  }

  return { save, loading: busy };
}
