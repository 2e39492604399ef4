import { Grade } from '@/app/vocabulary';
import type { GradedLoan, GradeRecord } from './gradeTypes';

/** Files loans under their grades. A loan without a known grade is left out. */
export function createGradeRecord<Loan extends GradedLoan>(
  loans: readonly Loan[] | null | undefined,
): GradeRecord<Loan> | undefined {
  if (!loans) return undefined;

  const record: GradeRecord<Loan> = {};
  for (const grade of Object.values(Grade)) {
    const entries = loans
      .filter((loan) => loan.rating === grade)
      .map((loan) => [loan.id, { loan, isRemoved: false }] as const);
    record[grade] = entries.length > 0 ? Object.fromEntries(entries) : undefined;
  }
  return record;
}
