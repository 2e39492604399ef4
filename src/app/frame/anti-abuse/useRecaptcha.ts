import { useEffect, useRef, useState } from 'react';
import { withTimeout } from '@/app/frame/requests/withTimeout';
import { useAuth } from '@/app/frame/session/useAuth';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { RecaptchaVersion, type Navigation } from '@/app/vocabulary';
import { antiAbuse } from '@/platform/anti-abuse';
import { recaptchaActionFor } from './recaptchaActionFor';

const REUSE_WINDOW_MS = 90_000;
const TIMEOUT_MS = 15_000;
const NO_TOKEN = 'getRecaptchaToken: null - client likely offline';

interface TokenOptions {
  showLoading?: boolean;
  /** Asks for a new token for this action, in place of the screen's. */
  action?: string;
}

/**
 * The anti-abuse token for a screen, fetched ahead so that a press does not wait for it.
 * `useRecaptchaMutation` does the whole round for a guarded mutation.
 */
export function useRecaptcha(screen?: Navigation) {
  const { recaptchaSiteKey } = useAuth();
  const recaptchaAction = recaptchaActionFor(screen);
  const held = useRef<{ token: string; obtainedAt: number } | null>(null);
  const [error, setError] = useState<string | null>(null);
  const [loading, setLoading] = useState(false);

  function hold(token: string | null) {
    held.current = token ? { token, obtainedAt: Date.now() } : null;
  }

  async function execute(action: string) {
    const token = await antiAbuse.execute(action);
    hold(token);
    if (!token) throw new Error(error ?? NO_TOKEN);
    setError(null);
    return token;
  }

  function noteFailure(failure: unknown): never {
    console.warn('No anti-abuse token', failure);
    setError((failure instanceof Error && failure.message) || 'unknown recaptcha error');
    throw failure;
  }

  const getRecaptchaToken = useStableCallback(
    async ({ showLoading = true, action }: TokenOptions = {}) => {
      if (!action && held.current && Date.now() - held.current.obtainedAt < REUSE_WINDOW_MS) {
        return held.current.token;
      }
      setLoading(showLoading);
      const answer = execute(action ?? recaptchaAction);
      return withTimeout(answer, TIMEOUT_MS, `Recaptcha timeout ${TIMEOUT_MS}ms`)
        .catch(noteFailure)
        .finally(() => setLoading(false));
    },
  );

  const prefetch = useStableCallback(() => {
    // The next press asks again, and that is where a failure is shown.
    getRecaptchaToken({ showLoading: false }).catch(() => undefined);
  });

  const setToken = useStableCallback((token: string | null) => {
    const dropsToken = held.current !== null && !token;
    hold(token);
    if (dropsToken) prefetch();
  });

  useEffect(prefetch, [prefetch]);

  return {
    getRecaptchaToken,
    setToken,
    recaptchaAction,
    recaptchaVersion: RecaptchaVersion.GoogleRecaptchaEnterpriseV1,
    recaptchaSiteKey,
    error,
    loading,
  };
}
