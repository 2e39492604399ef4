import { presignUpload } from '../services/uploads.ts';
import { weeklyTransferInLeftCents } from '../world/figures.ts';
import { hasCompletedKyc } from '../world/users.ts';
import type { Resolvers } from './types.ts';

export const identityResolvers: Resolvers = {
  Query: {
    presignedUploadUrl: (_, { mimeType }, { world, user }) => presignUpload(world, user, mimeType),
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
