import { dayOf } from '../world/calendar.ts';
import { groupBy, sum } from '../world/figures.ts';
import type { Investment } from '../world/types.ts';

/** The purchases of each day, newest day first. */
export const dailyInvestments = (all: Investment[]) =>
  groupBy(all, ({ purchasedAt }) => dayOf(purchasedAt))
    .sort(([day], [other]) => other.localeCompare(day))
    .map(([investmentDate, investments]) => ({
      investmentDate,
      investments,
      totalPurchaseAmountCents: sum(investments, (each) => each.purchaseAmountCents),
    }));
