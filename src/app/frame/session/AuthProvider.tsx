import { useRef, useState, type ReactNode } from 'react';
import { useRecaptchaClient } from '@/app/frame/anti-abuse/useRecaptchaClient';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import type { DeepLinkTarget } from '@/app/frame/deep-links/deepLinkTarget';
import { hasPassedPostLogin } from '@/app/frame/navigation/hasPassedPostLogin';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { NavigationState, type Host } from '@/app/vocabulary';
import { forgetUser } from './forgetUser';
import { removeHostValues, stored } from './sessionStorage';
import { AuthContext, type AuthContextValue, type LoginCredentials } from './useAuth';
import { useIpAddress } from './useIpAddress';
import { useStoredSession, type TokenSetters } from './useStoredSession';
import { useTokenCheck } from './useTokenCheck';

// The root holds the tokens, because the API client that sends them sits outside this provider.
interface AuthProviderProps extends TokenSetters {
  consumerJwt: string | null;
  userJwt: string | null;
  host: Host | null;
  /** Whether the host's endpoint and build token are known. */
  hasBackend: boolean;
  fetchHost: () => Promise<void>;
  children: ReactNode;
}

export function AuthProvider(props: AuthProviderProps) {
  const { consumerJwt, userJwt, host, hasBackend, children } = props;
  const { client } = useApi();
  const { navigationState, setNavigationState, setIncludeKYCFlow } = useNavigationContext();
  const { resetOverlay } = useOverlay();
  const session = useStoredSession(props, host !== null);
  const recaptchaSiteKey = useRecaptchaClient(host);
  const ipAddress = useIpAddress();

  const [loginCredentials, setLoginCredentials] = useState<LoginCredentials | null>(null);
  const [savedDeepLinkNavigation, setSavedDeepLinkNavigation] = useState<DeepLinkTarget | null>(
    null,
  );
  const [isSwitchingHost, setIsSwitchingHost] = useState(false);
  const signOutUnderWay = useRef<Promise<void> | null>(null);
  const isSignedIn =
    Boolean(userJwt && navigationState) && navigationState !== NavigationState.LoginWithError;

  const signOut = useStableCallback(async () => {
    // Several requests can meet a 401 at once. They share one sign-out.
    const underWay = signOutUnderWay.current ?? forgetUser();
    signOutUnderWay.current = underWay;
    // After a forced log-out the log-in page is up already, and the next log-in must not be undone.
    if (isSignedIn) await underWay;
    if (signOutUnderWay.current !== underWay) return;

    signOutUnderWay.current = null;
    setLoginCredentials(null);
    session.setInitialTransferAmount(null);
    session.setUserJwt(null);
    // A link that started the app on an expired session is followed after the next log-in.
    if (hasPassedPostLogin()) setSavedDeepLinkNavigation(null);
    void setNavigationState(null);
    setIncludeKYCFlow(false);
    resetOverlay();
    await underWay;
  });

  const fetchHost = useStableCallback(props.fetchHost);

  const resetToInitialAppState = useStableCallback(async () => {
    await removeHostValues();
    session.setInitialTransferAmount(null);
  });

  const setHost = useStableCallback(async (next: Host | null) => {
    setIsSwitchingHost(true);
    client.stop();
    await resetToInitialAppState();
    session.setConsumerJwt(null);
    session.setUserJwt(null);
    // Stored last, so that an interrupted switch cannot leave the old tokens under the new host.
    await stored.host.write(next);
    await fetchHost();
    setIsSwitchingHost(false);
  });

  const authError = useTokenCheck({
    enabled: hasBackend && !session.authIsLoading && !isSwitchingHost,
    consumerJwt,
    userJwt,
    setConsumerJwt: session.setConsumerJwt,
    onUserTokenExpired: () => void signOut(),
  });

  const value: AuthContextValue = {
    ...session,
    isSignedIn,
    consumerJwt,
    userJwt,
    authError,
    signOut,
    resetToInitialAppState,
    host,
    setHost,
    fetchHost,
    recaptchaSiteKey,
    ipAddress,
    loginCredentials,
    setLoginCredentials,
    savedDeepLinkNavigation,
    setSavedDeepLinkNavigation,
  };

  return <AuthContext value={value}>{children}</AuthContext>;
}
