import { useState } from 'react';
import type { MfaAttempt } from '@/app/api/records';
import type { MfaVerificationRouteParams } from '@/app/frame/navigation/params/signIn';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useDelayedMove } from '@/app/frame/navigation/useDelayedMove';
import { asRequestFailure, RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { sleep } from '@/app/ui/timing/sleep';
import { ErrorCode, MfaChannel, Navigation, SnackbarType, strings } from '@/app/vocabulary';
import { useResendCountdown } from '../verification-code/useResendCountdown';
import { useHandedOverPasswords } from './passwordHandover';
import { useMfa } from './useMfa';
import { useMfaOperation } from './useMfaOperation';

const { SECURITY } = strings;

export const RESEND_WAIT_SECONDS = 30;
const PAUSE_BEFORE_NEW_ATTEMPT_MS = 500;
const UNUSABLE_ATTEMPT: readonly string[] = [ErrorCode.MfaSessionExpired, ErrorCode.BadMfaAttempt];

/** Follows the current attempt through codes, resends and expiry. */
export function useMfaVerification(
  params: MfaVerificationRouteParams,
  { clearCode }: { clearCode: () => void },
) {
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const mfa = useMfa();
  const passwords = useHandedOverPasswords();
  const operation = useMfaOperation({ ...params, ...passwords }, mfa);
  // An accepted code can lead to another attempt, so `isDone` is what shuts the form for good.
  const guard = useSubmitGuard({ repeatable: true });
  const countdown = useResendCountdown(RESEND_WAIT_SECONDS, () => params.resendTime);

  const [attemptId, setAttemptId] = useState(params.mfaAttemptId);
  const [phoneEnding, setPhoneEnding] = useState(params.obfuscatedChannelAddress);
  const [isSms, setIsSms] = useState(true);
  const [isDone, setIsDone] = useState(false);

  useDelayedMove(isDone, () => operation?.finish?.leave());

  function follow({ id, channel, obfuscatedChannelAddress }: MfaAttempt) {
    setAttemptId(id);
    if (channel) setIsSms(channel === MfaChannel.Sms);
    if (channel !== MfaChannel.Email) setPhoneEnding(obfuscatedChannelAddress);
    countdown.restart();
  }

  function announce(attempt: MfaAttempt) {
    follow(attempt);
    enqueueSnackbar({ body: SECURITY.MFA_SENT, type: SnackbarType.Success });
  }

  function finish() {
    setIsDone(true);
    const body = operation?.finish?.message;
    if (body) enqueueSnackbar({ body, type: SnackbarType.Success });
  }

  function showFailure({ text, codes }: RequestFailure) {
    // A bare code means nothing to the user.
    const message = codes.includes(text) ? undefined : text;
    navigation.navigate(Navigation.Error, { message, fromScreen: Navigation.MfaVerification });
  }

  async function replaceAttempt() {
    await sleep(PAUSE_BEFORE_NEW_ATTEMPT_MS);
    if (!operation?.repeat) throw new RequestFailure('other');

    const attempt = await operation.repeat();
    if (!attempt) return finish();
    follow(attempt);
    navigation.navigate(Navigation.Error, { message: SECURITY.MFA_INVALID });
    clearCode();
  }

  async function handleError(failure: RequestFailure) {
    if (failure.text === ErrorCode.MfaCodeIncorrect) {
      enqueueSnackbar({ body: SECURITY.MFA_INCORRECT_SNACKBAR });
    } else if (UNUSABLE_ATTEMPT.includes(failure.text)) {
      await replaceAttempt().catch((thrown: unknown) => showFailure(asRequestFailure(thrown)));
    } else {
      showFailure(failure);
    }
  }

  function onSubmit(otp: string) {
    if (isDone || !operation || !attemptId) return;
    void guard.submit(() => operation.complete({ otp, mfaAttemptId: attemptId }), {
      onSuccess: (attempt) => {
        if (!attempt) return finish();
        announce(attempt);
        clearCode();
      },
      onFailure: handleError,
    });
  }

  async function resend(bySms: boolean) {
    setIsSms(bySms);
    if (!attemptId) throw new RequestFailure('other', { text: 'mfaAttemptId is null' });
    const channel = bySms ? MfaChannel.Sms : MfaChannel.Email;
    return mfa.resendMfa({ channel, previousMfaAttemptId: attemptId });
  }

  function handleResendMfa({ bySms }: { bySms: boolean }) {
    if (isDone) return;
    void guard.submit(() => resend(bySms), {
      onSuccess: ({ mfaAttempt }) => announce(mfaAttempt),
      onFailure: (failure) => {
        // Nothing went out on the other channel.
        setIsSms(isSms);
        return handleError(failure);
      },
    });
  }

  return {
    isSms,
    phoneEnding,
    secondsLeft: countdown.secondsLeft,
    loading: guard.busy || isDone,
    onSubmit,
    handleResendMfa,
  };
}
