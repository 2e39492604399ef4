import { createContext, use } from 'react';
import type { DeepLinkTarget } from '@/app/frame/deep-links/deepLinkTarget';
import type { Host } from '@/app/vocabulary';

/** What log-in and MFA hand to each other. Never stored on the device. */
export interface LoginCredentials {
  contactInformation?: string;
  password?: string;
  mfaCode?: string;
}

/** Every function keeps its identity for the life of the app. */
export interface AuthContextValue {
  isSignedIn: boolean;
  /** True until the stored tokens have been read. */
  authIsLoading: boolean;
  /** The app token, with which a device calls the backend before anyone has logged in. */
  consumerJwt: string | null;
  setConsumerJwt: (token: string | null) => void;
  /** A whole authorization value: "Bearer " and the token. */
  userJwt: string | null;
  /** Adds "Bearer " when the token lacks it. Set it last: a log-in that is left leaves no token behind. */
  setUserJwt: (token: string | null) => void;
  /** Why the last request for an app token failed. */
  authError: string | null;
  /** Never fails. It ends once the outside services have let go of the user. */
  signOut: () => Promise<void>;
  resetToInitialAppState: () => Promise<void>;

  host: Host | null;
  /** Drops both tokens and whatever the last host's user left on the device. */
  setHost: (host: Host | null) => Promise<void>;
  fetchHost: () => Promise<void>;
  customHostName: string | null;
  /** Takes effect at the next `setHost`. Rejects a name that `isValidCustomHostName` refuses. */
  setCustomHostName: (name: string | null) => Promise<void>;

  recaptchaSiteKey: string | null;
  ipAddress: string | null;

  /** True while staff use the app in a user's name. */
  isAssumingIdentity: boolean;
  /** Holds a user's token that was issued to staff. The mark lasts as long as the token. */
  assumeIdentity: (userJwt: string) => void;
  loginCredentials: LoginCredentials | null;
  setLoginCredentials: (credentials: LoginCredentials | null) => void;
  savedLoginContactInformation: string | null;
  setSavedLoginContactInformation: (contact: string | null) => Promise<void>;
  /** The link that has yet to be followed. */
  savedDeepLinkNavigation: DeepLinkTarget | null;
  setSavedDeepLinkNavigation: (target: DeepLinkTarget | null) => void;
  initialTransferAmountCents: number | null;
  setInitialTransferAmount: (cents: number | null) => void;
}

export const AuthContext = createContext<AuthContextValue | null>(null);

export function useAuth() {
  const auth = use(AuthContext);
  if (!auth) throw new Error('useAuth must be used within an AuthProvider');
  return auth;
}
