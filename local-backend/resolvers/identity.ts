/*
 * Handles identity checks: upload addresses, document registration, and the user's payment
 * customer record. The mutations change the signed-in user's own records in place, and the
 * DwollaCustomer fields are then read from that customer and its owner, so a response shows the
 * state after the change.
 */
import { presignUpload } from '../services/uploads.ts';
import { weeklyTransferInLeftCents } from '../world/figures.ts';
import { registerDocument, submitIdentity } from '../world/identityChecks.ts';
import { found } from '../world/refuse.ts';
import { hasCompletedKyc } from '../world/users.ts';
import type { Resolvers } from './types.ts';

export const identityResolvers: Resolvers = {
  Query: {
    presignedUploadUrl: (_, { mimeType }, { world, user }) => presignUpload(world, user, mimeType),
  },

  Mutation: {
    updateDwollaCustomer(_, { input }, { user }) {
      const { dwollaCustomerInput: details } = input;
      // An id of 0 also means the user's own customer. Another id must match as text, or null
      // reaches found and the request is refused as not found.
      const isOwn = details.id === 0 || String(details.id) === user.customer.id;
      const customer = found(isOwn ? user.customer : null, 'Customer');

      if (input.upgradeDwollaCustomerToVerified) {
        submitIdentity(user, details, Boolean(input.updateUserAndUserAddress));
      }
      // A missing or null category leaves the present one as it was.
      customer.category = details.category ?? customer.category;
      return { dwollaCustomer: customer };
    },

    uploadVerificationDocument(_, { input: { hostedDocument } }, { world, user }) {
      registerDocument(world, user, hostedDocument);
      return { hostedDocument };
    },
  },

  DwollaCustomer: {
    firstName: ({ owner }) => owner.firstName,
    lastName: ({ owner }) => owner.lastName,
    type: ({ category }) => (category === 'BUSINESS' ? 'business' : 'personal'),
    state: ({ owner }) => (owner.kycState.startsWith('ACTIVE') ? 'ACTIVE' : owner.kycState),
    verified: ({ owner }) => hasCompletedKyc(owner),
    weeklyTransferInLeftCents: ({ owner }) => weeklyTransferInLeftCents(owner),
  },
};
