/*
 * Issues the tokens that the other operations need, for apps, users and staff. User and staff
 * logins share authenticate, which finds the user, checks the lock, then the proof, and keeps the
 * count of failures on the user. A token is made only after every check has passed, as refusals
 * end the request by throwing.
 */
import type { CredentialsInput } from '../generated/schema.ts';
import { jwtRecord } from '../server/tokens.ts';
import { demandSecondFactor } from '../world/mfaAttempts.ts';
import { found, invalid, refuse } from '../world/refuse.ts';
import { isSignedBy } from '../world/signatures.ts';
import type { User, World } from '../world/types.ts';
import { hasContact } from '../world/users.ts';
import type { Resolvers } from './types.ts';

const WRONG_PASSWORDS_BEFORE_LOCK = 5;

/**
 * When a signature is given it alone decides, and any password sent with it is ignored.
 */
function provesIdentity(user: User, { password, signature }: CredentialsInput) {
  if (!signature) return password === user.password;
  return isSignedBy(found(user.signatureKeys.get(signature.keyId), 'Key'), signature.signedPayload);
}

function authenticate(world: World, credentials: CredentialsInput): User {
  const user = found(
    world.findUser((candidate) => hasContact(candidate, credentials)),
    'User',
  );
  // The lock is tested before the proof, so even the right password is refused once it is set.
  if (user.isLocked) refuse('RESOURCE_LOCKED', 'This account is locked', { status: 423 });
  if (!provesIdentity(user, credentials)) {
    user.wrongPasswords += 1;
    // The fifth failure in a row takes the count from 4 to 5 and sets the lock, but is itself
    // answered as a wrong password; the next try is told of the lock.
    user.isLocked = user.wrongPasswords >= WRONG_PASSWORDS_BEFORE_LOCK;
    refuse('INVALID_PASSWORD', 'Invalid password', { status: 401 });
  }
  user.wrongPasswords = 0;
  return user;
}

export const sessionResolvers: Resolvers = {
  Mutation: {
    issueApiConsumerJwt: () => ({ jwt: jwtRecord('consumer') }),

    issueUserJwt(_, { input }, { world }) {
      const user = authenticate(world, input.credentials);
      // This must throw to stop the login, since the line after it issues the token.
      if (user.mfaEnabled) demandSecondFactor(user, { isForLogIn: true });
      return { jwt: jwtRecord('user', user.id) };
    },

    registerSignatureAuthenticationKey(_, { input: { publicKey, signature } }, { user }) {
      // The payload must verify against the very key being registered, which shows that the sender
      // holds its private half.
      if (!isSignedBy(publicKey, signature.signedPayload)) {
        invalid('The signature does not match the key');
      }
      // Registering the same keyId again replaces the earlier key.
      user.signatureKeys.set(signature.keyId, publicKey);
      return {};
    },

    issueEmployeeJwt(_, { input }, { world }) {
      const user = authenticate(world, input.credentials);
      if (!user.isStaff) refuse('UNAUTHORIZED_CLIENT', 'Not a member of staff', { status: 403 });
      return { jwt: jwtRecord('staff', user.id) };
    },

    issueUserGhostJwt(_, { input }, { world }) {
      // Ids are stored as text, so the incoming id is converted before the strict comparison.
      const user = world.findUser(({ id }) => id === String(input.id));
      return { jwt: jwtRecord('user', found(user, 'User').id) };
    },
  },
};
