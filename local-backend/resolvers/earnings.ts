import type { Resolvers } from './types.ts';

export const earningsResolvers: Resolvers = {};
