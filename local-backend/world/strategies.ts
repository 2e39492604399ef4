import type { PredefinedInvestmentStrategyName } from '../generated/schema.ts';
import { isOnOffer } from './securities.ts';
import type { World } from './types.ts';

export const LOAN_UNIT_CENTS = 1000;

export const STRATEGY_GRADES: Record<PredefinedInvestmentStrategyName, string[]> = {
  ALL: ['A', 'B', 'C', 'D', 'E', 'F', 'G'],
  CONSERVATIVE: ['A', 'B', 'C'],
  MODERATE: ['B', 'C', 'D', 'E'],
  DYNAMIC: ['C', 'D', 'E', 'F', 'G'],
};

/** Spreads the amount evenly, in whole units, over the loans of these grades that are on offer. */
export function pickLoans(world: World, grades: string[], amountCents: number) {
  const loans = world.loans.filter((loan) => isOnOffer(loan) && grades.includes(loan.rating));
  const units = Math.floor(amountCents / LOAN_UNIT_CENTS);

  return loans
    .map((security, turn) => ({
      security,
      cents: Math.ceil((units - turn) / loans.length) * LOAN_UNIT_CENTS,
    }))
    .filter(({ cents }) => cents > 0);
}
