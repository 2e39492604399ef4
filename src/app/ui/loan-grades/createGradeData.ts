import { Grade } from '@/app/vocabulary';
import { assignDefaultInvestingAmounts } from './assignDefaultInvestingAmounts';
import type { GradedLoan, GradeGroup, GradeRecord } from './gradeTypes';

/**
 * One group for each grade that still has loans, from A to G. With `assign`, the amount is dealt
 * out over the loans. The groups hold copies, so the record never changes.
 */
export function createGradeData<Loan extends GradedLoan>(
  record: GradeRecord<Loan> | null | undefined,
  amountCents?: number | null,
  assign = false,
): GradeGroup<Loan>[] {
  const groups = Object.values(Grade).flatMap((grade) => {
    const entries = Object.values(record?.[grade] ?? {}).sort(
      (a, b) => Number(a.loan.id) - Number(b.loan.id),
    );
    const loans = entries.filter((entry) => !entry.isRemoved).map(({ loan }) => ({ ...loan }));
    if (loans.length === 0) return [];

    return {
      grade,
      avgRatePercent: loans.reduce((sum, loan) => sum + (loan.rate ?? 0), 0) / loans.length,
      loans,
      removedIds: entries.filter((entry) => entry.isRemoved).map(({ loan }) => loan.id),
      investingAmountCents: loans.reduce((sum, loan) => sum + (loan.investingAmountCents ?? 0), 0),
    };
  });

  return assign && typeof amountCents === 'number'
    ? assignDefaultInvestingAmounts(groups, amountCents)
    : groups;
}
