import type { Grade } from '@/app/vocabulary';

/** What the grade arithmetic reads of a loan. A caller's other fields pass through. */
export interface GradedLoan {
  id: string;
  rating?: string | null;
  /** Per cent a year. */
  rate?: number | null;
  remainingTermMonths?: number | null;
  investingAmountCents?: number | null;
  amountMaxInvestmentCents?: number | null;
}

/** For each grade that has loans, its loans by id. */
export type GradeRecord<Loan extends GradedLoan = GradedLoan> = Partial<
  Record<Grade, Record<string, { loan: Loan; isRemoved: boolean }>>
>;

export interface GradeGroup<Loan extends GradedLoan = GradedLoan> {
  grade: Grade;
  avgRatePercent: number;
  loans: Loan[];
  removedIds: string[];
  investingAmountCents: number;
}
