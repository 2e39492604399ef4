/*
 * Sends and checks the codes that prove an email address or phone number. Each sending or
 * completing mutation first settles which verification is meant, through one shared helper, and
 * then acts on it. That helper has two paths, one for a signed-in user and one for sign-up, where
 * the client starts with the orphaned verification and names it by its id and token from then on.
 */
import type { ResendSmsVerificationInput } from '../generated/schema.ts';
import { accountOf } from '../world/accounts.ts';
import {
  completeVerification,
  sendCode,
  verificationByPair,
  verificationOnFile,
} from '../world/contactVerifications.ts';
import { found } from '../world/refuse.ts';
import { findOrStartVerification } from '../world/signUp.ts';
import type { ContactVerification } from '../world/types.ts';
import type { Context, Resolvers } from './types.ts';

/** A signed-in user verifies what is on file. Before sign-in, only the pair names a verification. */
function verificationFor(
  type: ContactVerification['type'],
  input: ResendSmsVerificationInput,
  { world, signedInUser }: Context,
) {
  if (signedInUser) {
    // The account doesn't affect which verification is chosen. It is looked up merely to check
    // that it is the user's own.
    if (input.accountSecureId) accountOf(signedInUser, input.accountSecureId);
    // For a signed-in user any pair in the input is ignored.
    return verificationOnFile(world, signedInUser, type);
  }
  const verification = verificationByPair(world, {
    secureId: input.contactInformationVerificationSecureId,
    secureToken: input.contactInformationVerificationSecureToken,
  });
  // A verification of the other type is treated as missing, so an SMS pair sent to an email
  // mutation gets the same answer as an unknown pair.
  return found(verification?.type === type ? verification : undefined, 'Verification');
}

export const contactVerificationResolvers: Resolvers = {
  Mutation: {
    findOrCreateOrphanedContactInformationVerification: (_, { input }, { world }) => ({
      contactInformationVerification: findOrStartVerification(world, input),
    }),

    initiateEmailVerification: (_, { input }, context) => ({
      emailVerification: sendCode(verificationFor('EMAIL', input, context)),
    }),

    initiateSmsVerification: (_, { input }, context) => ({
      smsVerification: sendCode(verificationFor('SMS', input, context)),
    }),

    v2ResendEmailVerification(_, { input }, context) {
      sendCode(verificationFor('EMAIL', input, context));
      return {};
    },

    resendSmsVerification(_, { input }, context) {
      sendCode(verificationFor('SMS', input, context));
      return {};
    },

    completeEmailVerification(_, { input }, context) {
      // This input names the pair secureId and secureToken, so it is mapped to the longer names
      // that the helper reads. The SMS input below already has them and goes in as it is.
      const named = {
        accountSecureId: input.accountSecureId,
        contactInformationVerificationSecureId: input.secureId,
        contactInformationVerificationSecureToken: input.secureToken,
      };
      completeVerification(verificationFor('EMAIL', named, context), input.verificationCode);
      return {};
    },

    completeSmsVerification(_, { input }, context) {
      completeVerification(verificationFor('SMS', input, context), input.verificationCode);
      return {};
    },
  },
};
