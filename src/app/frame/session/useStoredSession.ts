import { useEffect, useEffectEvent, useState } from 'react';
import { isValidCustomHostName } from '@/app/frame/hosts/apiHost';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { readStoredSession, stored } from './sessionStorage';
import { withBearerPrefix } from './tokens';

export interface TokenSetters {
  setConsumerJwt: (token: string | null) => void;
  setUserJwt: (token: string | null) => void;
}

/** The session's values that outlive the app: read once at start, and stored at each change. */
export function useStoredSession(root: TokenSetters, isHostKnown: boolean) {
  const [authIsLoading, setAuthIsLoading] = useState(true);
  const [isAssumingIdentity, holdIsAssuming] = useState(false);
  const [initialTransferAmountCents, holdAmount] = useState<number | null>(null);
  const [customHostName, holdCustomHostName] = useState<string | null>(null);
  const [savedLoginContactInformation, holdContact] = useState<string | null>(null);

  const setConsumerJwt = useStableCallback((token: string | null) => {
    void stored.consumerJwt.write(token);
    root.setConsumerJwt(token);
  });

  function holdUserToken(token: string | null, isAssumed: boolean) {
    const authorization = token ? withBearerPrefix(token) : null;
    void stored.isAssumingIdentity.write(isAssumed ? 'true' : null);
    void stored.userJwt.write(authorization);
    holdIsAssuming(isAssumed);
    root.setUserJwt(authorization);
  }

  const setUserJwt = useStableCallback((token: string | null) => holdUserToken(token, false));
  const assumeIdentity = useStableCallback((token: string) => holdUserToken(token, true));

  const setInitialTransferAmount = useStableCallback((cents: number | null) => {
    void stored.initialTransferAmount.write(cents === null ? null : JSON.stringify(cents));
    holdAmount(cents);
  });

  const setCustomHostName = useStableCallback(async (name: string | null) => {
    if (name && !isValidCustomHostName(name)) {
      throw new Error('A host name holds only letters, digits and hyphens');
    }
    await stored.customHostName.write(name);
    holdCustomHostName(name || null);
  });

  const setSavedLoginContactInformation = useStableCallback(async (contact: string | null) => {
    await stored.loginContact.write(contact);
    holdContact(contact || null);
  });

  const restore = useEffectEvent((session: Awaited<ReturnType<typeof readStoredSession>>) => {
    // A token without a navigation state is left from an unfinished log-in or an earlier install.
    // It signs nobody in, but would go out with the next person's sign-up.
    if (!session.hasNavigationState) setUserJwt(null);
    else if (session.userJwt) holdUserToken(session.userJwt, session.isAssumingIdentity);
    if (session.consumerJwt) setConsumerJwt(session.consumerJwt);
    holdContact(session.loginContact);
    holdAmount(session.initialTransferAmountCents);
    holdCustomHostName(session.customHostName);
  });

  useEffect(() => {
    // Choosing the host may discard the stored session.
    if (!isHostKnown) return;
    readStoredSession()
      .then((session) => restore(session))
      .catch((failure: unknown) => console.warn('Unable to read the stored session', failure))
      .finally(() => setAuthIsLoading(false));
  }, [isHostKnown]);

  return {
    authIsLoading,
    setConsumerJwt,
    setUserJwt,
    isAssumingIdentity,
    assumeIdentity,
    initialTransferAmountCents,
    setInitialTransferAmount,
    customHostName,
    setCustomHostName,
    savedLoginContactInformation,
    setSavedLoginContactInformation,
  };
}
