/*
 * Starts, checks and uses up the one-time codes that confirm a log-in or a change. An attempt
 * begins open, openAttempt refuses it once it is complete or too old, and passAttempt marks it
 * successful. requireSecondFactor then spends that success on a single change.
 */
import type { MfaChannel } from '../generated/schema.ts';
import { DEMO_CODE } from '../seeds/demoSecrets.ts';
import { refuse } from './refuse.ts';
import type { MfaAttempt, User } from './types.ts';
import { nextId } from './users.ts';

/**
 * Ten minutes from creation. The limit covers both entering the code and using the success
 * afterwards.
 */
const ATTEMPT_LIFETIME_MS = 10 * 60_000;

type AttemptOptions = { isForLogIn?: boolean; channel?: MfaChannel };

export function startMfaAttempt(
  user: User,
  { isForLogIn = false, channel = 'SMS' }: AttemptOptions = {},
): MfaAttempt {
  const attempt = {
    id: nextId(user),
    channel,
    isForLogIn,
    isComplete: false,
    isSuccessful: false,
    createdAt: new Date(),
    obfuscatedChannelAddress:
      channel === 'SMS'
        ? user.phoneNumberE164?.slice(-3)
        : user.email?.replace(/(?<=.)[^@]*(?=@)/, '***'),
  };
  // A new code voids those before it.
  for (const earlier of user.mfaAttempts) earlier.isComplete = true;
  user.mfaAttempts.push(attempt);
  return attempt;
}

/**
 * The new attempt is stored on the user before the refusal is thrown, and the payload carries it
 * so that the client can answer it.
 */
export function demandSecondFactor(user: User, options?: AttemptOptions): never {
  refuse('MFA_REQUIRED', 'Multi-factor authentication is required', {
    status: 401,
    payload: { mfaAttempt: startMfaAttempt(user, options) },
  });
}

const hasExpired = ({ createdAt }: MfaAttempt) =>
  Date.now() - createdAt.getTime() > ATTEMPT_LIFETIME_MS;

export function openAttempt(attempt: MfaAttempt | undefined): MfaAttempt {
  if (!attempt || attempt.isComplete) refuse('BAD_MFA_ATTEMPT', 'This MFA attempt is not open');
  if (hasExpired(attempt)) refuse('MFA_SESSION_EXPIRED', 'The MFA session has expired');
  return attempt;
}

/**
 * Compares the code and nothing else, so openAttempt has to come first. A wrong code leaves the
 * attempt open for another try.
 */
export function passAttempt(attempt: MfaAttempt, otp: string) {
  if (otp !== DEMO_CODE) refuse('MFA_CODE_INCORRECT', 'The MFA code is incorrect');
  attempt.isComplete = true;
  attempt.isSuccessful = true;
}

/** Lets an enrolled user's change through only on an attempt that they have just passed. */
export function requireSecondFactor(user: User) {
  if (!user.mfaEnabled) return;
  // Only the latest attempt counts. One that a newer code has voided is complete but not
  // successful.
  const attempt = user.mfaAttempts.at(-1);
  if (!attempt?.isSuccessful || attempt.isSpent || hasExpired(attempt)) demandSecondFactor(user);
  attempt.isSpent = true;
}
