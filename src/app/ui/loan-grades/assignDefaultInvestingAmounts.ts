import { AppConstants } from '@/app/vocabulary';
import type { GradedLoan, GradeGroup } from './gradeTypes';

const STEP_CENTS = AppConstants.MINIMUM_INVESTMENT_CENTS;

function canTakeStep({ rating, investingAmountCents, amountMaxInvestmentCents }: GradedLoan) {
  const afterStep = (investingAmountCents ?? 0) + STEP_CENTS;
  return Boolean(rating) && afterStep <= (amountMaxInvestmentCents ?? 0);
}

/**
 * Deals an amount round the loans, $10 at a time, until it is used up or every loan is full.
 * Works in place: each group ends up with only the loans and the total that were dealt to it.
 */
export function assignDefaultInvestingAmounts<Loan extends GradedLoan>(
  groups: GradeGroup<Loan>[],
  amountCents: number,
): GradeGroup<Loan>[] {
  let pool = groups.flatMap((group) => group.loans.map((loan) => ({ group, loan })));
  for (const group of groups) {
    group.loans = [];
    group.investingAmountCents = 0;
  }

  let stepsLeft = Math.round(amountCents / STEP_CENTS);
  while (stepsLeft > 0 && pool.length > 0) {
    pool = pool.filter(({ loan }) => canTakeStep(loan)).slice(0, stepsLeft);
    for (const { group, loan } of pool) {
      loan.investingAmountCents = (loan.investingAmountCents ?? 0) + STEP_CENTS;
      group.investingAmountCents += STEP_CENTS;
      if (!group.loans.some(({ id }) => id === loan.id)) group.loans.push(loan);
    }
    stepsLeft -= pool.length;
  }
  return groups;
}
