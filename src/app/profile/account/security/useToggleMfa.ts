import type { MfaAttempt } from '@/app/api/records';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useMfa } from '@/app/sign-in/mfa/useMfa';
import { useOpenMfaVerification } from '@/app/sign-in/mfa/useOpenMfaVerification';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { MfaMutation, Navigation, SnackbarType, strings } from '@/app/vocabulary';
import type { MfaStatus } from './useMfaStatus';

const { SECURITY } = strings;

export function useToggleMfa(status: MfaStatus, refetch: () => Promise<MfaStatus | undefined>) {
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const { beginMfaEnrollment, unenrollFromMfa } = useMfa();
  const openMfaVerification = useOpenMfaVerification();
  const { submit } = useSubmitGuard({ repeatable: true });

  const showError = (message?: string) => navigation.navigate(Navigation.Error, { message });
  const onFailure = ({ text, handled }: RequestFailure) => handled || showError(text);

  const askForCode = (attempt: MfaAttempt, mfaMutationType: MfaMutation) =>
    openMfaVerification(attempt, { mfaMutationType, username: status.email });

  async function confirmTurnedOff() {
    const fresh = await refetch();
    if (fresh?.mfaEnabled) showError();
    else enqueueSnackbar({ type: SnackbarType.Success, body: SECURITY.MFA_DISABLED });
  }

  function toggleMfa() {
    if (!status.phoneNumber) return showError(SECURITY.PHONE_NUMBER_REQUIRED);

    if (status.mfaEnabled) {
      void submit(unenrollFromMfa, {
        onSuccess: (attempt) =>
          attempt ? askForCode(attempt, MfaMutation.MfaUnenrollment) : confirmTurnedOff(),
        onFailure,
      });
    } else {
      void submit(beginMfaEnrollment, {
        onSuccess: ({ mfaAttempt }) => askForCode(mfaAttempt, MfaMutation.MfaEnrollment),
        onFailure,
      });
    }
  }

  return toggleMfa;
}
