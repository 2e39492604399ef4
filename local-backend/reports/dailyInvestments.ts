import { groupByDay, sum } from '../world/figures.ts';
import type { Investment } from '../world/types.ts';

/** The purchases of each day, newest day first. */
export const dailyInvestments = (all: Investment[]) =>
  groupByDay(all, ({ purchasedAt }) => purchasedAt).map(([investmentDate, investments]) => ({
    investmentDate,
    investments,
    totalPurchaseAmountCents: sum(investments, (each) => each.purchaseAmountCents),
  }));
