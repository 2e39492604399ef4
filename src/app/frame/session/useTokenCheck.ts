import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { useInterval } from '@/app/ui/timing/useInterval';
import { requestAppToken } from './requestAppToken';
import { hasExpired } from './tokens';

const CHECK_INTERVAL_MS = 1000;

interface TokenCheck {
  /** False while the tokens or the backend are unknown. An answer that arrives then is dropped. */
  enabled: boolean;
  consumerJwt: string | null;
  userJwt: string | null;
  setConsumerJwt: (token: string | null) => void;
  onUserTokenExpired: () => void;
}

/** Keeps an app token at hand and notices the user token's expiry. Returns the last failure. */
export function useTokenCheck({
  enabled,
  consumerJwt,
  userJwt,
  setConsumerJwt,
  onUserTokenExpired,
}: TokenCheck) {
  const { client } = useApi();
  const [authError, setAuthError] = useState<string | null>(null);
  const awaitedRequest = useRef<object | null>(null);

  async function renewAppToken() {
    if (awaitedRequest.current) return;
    const request = requestAppToken(client);
    awaitedRequest.current = request;

    const { token, error } = await request.catch((failure: Error) => ({
      token: undefined,
      error: failure.message,
    }));
    if (awaitedRequest.current !== request) return;
    awaitedRequest.current = null;

    if (token) setConsumerJwt(token);
    if (token || error) setAuthError(error ?? null);
  }

  function check() {
    if (!consumerJwt) void renewAppToken();
    else if (hasExpired(consumerJwt)) setConsumerJwt(null);

    if (userJwt && hasExpired(userJwt)) onUserTokenExpired();
  }

  useInterval(check, enabled ? CHECK_INTERVAL_MS : null);

  // The first check does not wait for the interval, so that a quick log-in finds its app token.
  const firstCheck = useEffectEvent(check);
  useEffect(() => {
    if (!enabled) return;
    const timer = setTimeout(() => firstCheck());
    return () => {
      clearTimeout(timer);
      awaitedRequest.current = null;
    };
  }, [enabled]);

  return authError;
}
