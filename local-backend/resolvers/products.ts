import type { Resolvers } from './types.ts';

export const productsResolvers: Resolvers = {};
