import type { Resolvers } from './types.ts';

export const transferLinkedInvestmentsResolvers: Resolvers = {};
