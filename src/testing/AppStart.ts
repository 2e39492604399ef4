import type { StandInState } from '@/platform/stand-ins/types';
import type { Backend } from '../../local-backend/createBackend.ts';
import type { InvestorKey } from '../../local-backend/seeds/investors.ts';

/** How the app starts, in a Jest test or in a browser journey. */
export interface AppStart {
  /** Starts signed in as this seeded investor, as after a restart. */
  as?: InvestorKey;
  /** Opens this screen once the app has settled on its first one. */
  screen?: string;
  params?: object;
  /** Flags, settings, permissions and whatever else the stand-ins answer. */
  standIns?: Partial<StandInState>;
  /** Values that the key-value store already holds. Records are stored as JSON. */
  stored?: Record<string, string | object>;
  /** A first start: the app has yet to ask for its app token. */
  withoutAppToken?: boolean;
}

/** What the device's two stores hold before such a start. */
export function storesFor({ as, stored = {}, withoutAppToken }: AppStart, backend: Backend) {
  const { consumerJwt, userJwt } = backend.tokensFor(as ?? 'newcomer');
  const secure: Record<string, string> = {};
  const plain: Record<string, string> = {};

  if (!withoutAppToken) secure.consumerJwtKey = `Bearer ${consumerJwt}`;
  if (as) {
    secure.userJwtKey = `Bearer ${userJwt}`;
    plain.navigationStateKey = 'signed in';
  }
  for (const [key, value] of Object.entries(stored)) {
    plain[key] = typeof value === 'string' ? value : JSON.stringify(value);
  }
  return { secure, plain };
}

/** The routes that the app only passes through on its way to its first screen. */
export function routesBeforeFirstScreen(signedIn: boolean) {
  const starting = [undefined, 'LandingStack'];
  return signedIn ? [...starting, 'Landing', 'Master', 'PostLoginLoading'] : starting;
}
