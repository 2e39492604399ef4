import { clearSessionId } from '@/app/frame/client/useFingerprint';
import { withTimeout } from '@/app/frame/requests/withTimeout';
import { errorReporter } from '@/platform/error-reporting';
import { observability } from '@/platform/observability';
import { push } from '@/platform/push';
import { supportChat } from '@/platform/support-chat';
import { removeSignedInValues } from './sessionStorage';

const CHAT_LOG_OUT_TIMEOUT_MS = 3000;

const STEPS: (() => unknown)[] = [
  clearSessionId,
  removeSignedInValues,
  () => push.logOut(),
  () => observability.clearUser(),
  () => errorReporter.clearPerson(),
  // Last, because it can take so long that the next user has logged in.
  () => withTimeout(supportChat.logOut(), CHAT_LOG_OUT_TIMEOUT_MS, 'The chat did not log out'),
];

/** Takes the user off the device and the outside services. No step can hold up the others. */
export async function forgetUser() {
  for (const step of STEPS) {
    try {
      await step();
    } catch (failure) {
      console.warn('A step of signing out failed', failure);
    }
  }
}
