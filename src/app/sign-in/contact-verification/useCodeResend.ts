import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { formatCount } from '@/app/ui/format/formatCount';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { SnackbarType } from '@/app/vocabulary';
import { useResendCountdown } from '../verification-code/useResendCountdown';
import { useResendEmail, useResendSmsVerification } from './useResendVerification';
import type { VerificationTarget } from './verificationInputs';

const WAIT_SECONDS = 31;
const LONG_AGO = 0;

interface CodeResendOptions {
  byEmail: boolean;
  wasJustSent: boolean;
}

/** Sends the code again, at most once in each wait. */
export function useCodeResend(
  target: VerificationTarget,
  { byEmail, wasJustSent }: CodeResendOptions,
) {
  const { enqueueSnackbar, removeSnackbars } = useOverlay();
  const { resendEmail } = useResendEmail();
  const { resendSmsVerification } = useResendSmsVerification();
  const guard = useSubmitGuard({ repeatable: true });
  const { secondsLeft, restart } = useResendCountdown(WAIT_SECONDS, () =>
    wasJustSent ? Date.now() : LONG_AGO,
  );

  function showWaitNotice() {
    enqueueSnackbar({
      type: SnackbarType.Info,
      title: 'Try again soon',
      body: `Resend available in ${formatCount(secondsLeft, 'second')}`,
    });
  }

  async function send() {
    await (byEmail ? resendEmail(target) : resendSmsVerification(target)).finally(restart);
  }

  function resend() {
    removeSnackbars();
    if (secondsLeft > 0) return showWaitNotice();

    const body = byEmail ? 'Verification email resent' : 'Verification SMS resent';
    void guard.submit(send, {
      onSuccess: () => enqueueSnackbar({ body, type: SnackbarType.Success }),
      onFailure: ({ text, handled }) => handled || enqueueSnackbar({ body: text }),
    });
  }

  return { resend, isResending: guard.busy };
}
