import type { Resolvers } from './types.ts';

export const taxResolvers: Resolvers = {};
