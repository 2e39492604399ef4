import type { Resolvers } from './types.ts';

export const recurringTransfersResolvers: Resolvers = {};
