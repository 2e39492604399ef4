import type { Resolvers } from './types.ts';

export const portfolioResolvers: Resolvers = {};
