import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useStartTransfer } from '@/app/money-movement/transfer-options/useStartTransfer';
import { useInitiateSmsVerification } from '@/app/sign-in/contact-verification/useInitiateSmsVerification';
import { useOpenContactVerification } from '@/app/sign-in/contact-verification/useOpenContactVerification';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { Navigation } from '@/app/vocabulary';
import type { Step } from './checklist';
import { useInitiateEmailVerification } from './useInitiateEmailVerification';

/** What a press on a step does. */
export function useNextSteps(type: Step['itemType']) {
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const { accountSecureId, phoneNumberE164 } = useAccounts();
  const { initiateEmailVerification } = useInitiateEmailVerification();
  const { initiateSmsVerification } = useInitiateSmsVerification();
  const openVerification = useOpenContactVerification();
  const { startOneTimeTransfer } = useStartTransfer();
  // The user may come back without having entered the code, and start again.
  const { submit, busy } = useSubmitGuard({ repeatable: true });

  function verify({ shouldVerifyEmail }: { shouldVerifyEmail: boolean }) {
    const initiate = shouldVerifyEmail ? initiateEmailVerification : initiateSmsVerification;
    return submit(() => initiate({ accountSecureId }), {
      onSuccess: (pair) => openVerification({ ...pair, shouldVerifyEmail }),
      onFailure: ({ handled }) => handled || enqueueSnackbar(),
    });
  }

  const actions = {
    emailVerified: () => verify({ shouldVerifyEmail: true }),
    smsVerified: () =>
      phoneNumberE164
        ? verify({ shouldVerifyEmail: false })
        : navigation.navigate(Navigation.EditMobilePhone),
    countryZipProvided: () => navigation.navigate(Navigation.ProfileInformation),
    addedFunds: startOneTimeTransfer,
    madeInvestment: () => navigation.navigate(Navigation.InvestmentFlow),
  };

  return { onPress: actions[type], loading: busy };
}
