/*
 * Runs the life of a second-factor attempt: start, resend, verify, and switching the factor on or
 * off. Attempts are kept on the user, and isForLogIn decides whether passing one yields a token.
 * Enrolment needs its two mutations in order, since the second works on the newest attempt.
 */
import { jwtRecord } from '../server/tokens.ts';
import {
  openAttempt,
  passAttempt,
  requireSecondFactor,
  startMfaAttempt,
} from '../world/mfaAttempts.ts';
import { refuse } from '../world/refuse.ts';
import type { World } from '../world/types.ts';
import type { Resolvers } from './types.ts';

/** These requests carry the app token, so the attempt alone says who is asking. */
function findOpenAttempt(world: World, attemptId: string) {
  // The same test finds first the user who holds the attempt and then the attempt itself.
  const isIt = ({ id }: { id: string }) => id === attemptId;
  const user = world.users.find(({ mfaAttempts }) => mfaAttempts.some(isIt));
  if (!user) refuse('BAD_MFA_ATTEMPT', 'Unknown MFA attempt');
  return { user, attempt: openAttempt(user.mfaAttempts.find(isIt)) };
}

export const mfaResolvers: Resolvers = {
  Mutation: {
    resendMfa(_, { input: { channel, previousMfaAttemptId } }, { world }) {
      const { user, attempt } = findOpenAttempt(world, previousMfaAttemptId);
      if (channel === 'EMAIL' && !user.email) refuse('EMAIL_ISSUE', 'No email address is on file');
      // The purpose is carried over, so a resent login code can still complete a login.
      return { mfaAttempt: startMfaAttempt(user, { channel, isForLogIn: attempt.isForLogIn }) };
    },

    verifyMfaAttempt(_, { input }, { world }) {
      const { user, attempt } = findOpenAttempt(world, input.mfaAttemptId);
      // A missing flag counts as false, so a login attempt cannot be verified without asking to
      // complete the login.
      if (attempt.isForLogIn !== Boolean(input.completeLoginOnSuccess)) {
        refuse('BAD_MFA_ATTEMPT', 'This MFA attempt is for something else');
      }
      passAttempt(attempt, input.otp);
      if (!attempt.isForLogIn) return { success: true };
      // A login attempt is used up as it is exchanged for a token; one for another purpose leaves
      // above still unspent.
      attempt.isSpent = true;
      return { success: true, jwt: jwtRecord('user', user.id) };
    },

    beginMfaEnrollment(_, __, { user }) {
      if (user.mfaEnabled) refuse('MFA_ALREADY_ENROLLED', 'MFA is already enabled');
      if (!user.phoneNumberE164) refuse('REQUIRED_CONDITIONS_MISSING', 'Add a mobile number first');
      return { mfaAttempt: startMfaAttempt(user) };
    },

    completeMfaEnrollment(_, { input }, { user }) {
      if (user.mfaEnabled) refuse('MFA_ALREADY_ENROLLED', 'MFA is already enabled');
      // With no attempts at all, at(-1) gives undefined, which openAttempt has to deal with.
      const attempt = openAttempt(user.mfaAttempts.at(-1));
      passAttempt(attempt, input.otp);
      attempt.isSpent = true;
      user.mfaEnabled = true;
      return { user };
    },

    unenrollFromMfa(_, __, { user }) {
      if (!user.mfaEnabled) refuse('MFA_NOT_ENROLLED', 'MFA is not enabled');
      // The second factor is demanded while MFA is still on; the flag is cleared only if this
      // returns.
      requireSecondFactor(user);
      user.mfaEnabled = false;
      return {};
    },
  },
};
