/*
 * Lists the world's securities, finds one by id, and works out how much of one can still be
 * bought.
 */
import { byId } from './refuse.ts';
import type { Security, World } from './types.ts';

export const securitiesOf = (world: World): Security[] => [
  world.corbel,
  world.indexCohort,
  ...world.loans,
];

export const securityById = (world: World, id: string | number) =>
  byId(securitiesOf(world), id, 'Security');

/**
 * The closing moment itself still counts as open. After it nothing remains, however little was
 * sold.
 */
export const remainingCents = (security: Security, asOf = new Date()) =>
  asOf > security.closesAt ? 0 : security.amountMaxInvestmentCents - security.soldCents;

export const isOnOffer = (security: Security) => remainingCents(security) > 0;
