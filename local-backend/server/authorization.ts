/*
 * Works out who sends a request from its authorization header, and which credentials an operation
 * takes. identify yields the credential that isAuthorized then checks; it refuses nothing itself,
 * and reports a header it cannot use as 'invalid'.
 */
import { LOCAL_API_TOKEN } from '../../src/platform/stand-ins/localBackend.ts';
import type { User, World } from '../world/types.ts';
import { readToken } from './tokens.ts';

export type Credential = 'build' | 'consumer' | 'user' | 'staff' | 'invalid' | 'none';

const BUILD: Credential[] = ['build'];
const CONSUMER: Credential[] = ['consumer'];
const SIGNED_IN_OR_NOT: Credential[] = ['consumer', 'user'];

/** Every other operation takes the user's token. */
const ACCEPTED = new Map<string, Credential[]>([
  ['IssueApiConsumerJwt', BUILD],
  ['GetConfigurationValue', BUILD],
  ['IssueUserGhostJwt', ['staff']],
  ['IssueUserJwt', CONSUMER],
  ['IssueEmployeeJwt', CONSUMER],
  ['VerifyMfaAttempt', CONSUMER],
  ['ResendMfa', CONSUMER],
  ['RequestUserPasswordReset', CONSUMER],
  ['ReferralCodeStatus', CONSUMER],
  ['ReferrerAccountStatus', CONSUMER],
  ['FindOrCreateOrphanedContactInformationVerification', CONSUMER],
  ['RegisterOnboardingUser', CONSUMER],
  ['InitiateEmailVerification', SIGNED_IN_OR_NOT],
  ['InitiateSmsVerification', SIGNED_IN_OR_NOT],
  ['V2ResendEmailVerification', SIGNED_IN_OR_NOT],
  ['ResendSmsVerification', SIGNED_IN_OR_NOT],
  ['CompleteEmailVerification', SIGNED_IN_OR_NOT],
  ['CompleteSmsVerification', SIGNED_IN_OR_NOT],
  ['VerifyEmail', SIGNED_IN_OR_NOT],
]);

/**
 * An operation outside the map takes 'user' alone, so a new one needs an entry only if it takes
 * something else.
 */
export const isAuthorized = (operationName: string, credential: Credential) =>
  (ACCEPTED.get(operationName) ?? ['user']).includes(credential);

export function identify(
  world: World,
  authorization?: string,
): { credential: Credential; user?: User } {
  if (!authorization) return { credential: 'none' };
  // The whole header is compared, before any `Bearer` token is read.
  if (authorization === LOCAL_API_TOKEN) return { credential: 'build' };
  const claims = readToken(/^Bearer (.+)$/.exec(authorization)?.[1] ?? '');
  // Other kinds of token are passed on without a user, and an unreadable one becomes 'invalid'.
  if (claims?.kind !== 'user') return { credential: claims?.kind ?? 'invalid' };
  // The search may build a demo investor who has not been needed until now.
  const user = world.findUser(({ id }) => id === claims.sub);
  return { credential: user ? 'user' : 'invalid', user };
}
