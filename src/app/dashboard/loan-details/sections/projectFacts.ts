/*
 * Words a loan's purpose, size, terms and funding state for display. Three functions return lists
 * of facts in the order written, while purposeDescription stands apart and gives a single phrase.
 */
import { strings } from '@/app/vocabulary';
import type { Loan } from '../Loan';
import { count, dollars, percent, whenPresent, type Fact } from '../panel/facts';

const copy = strings.LRO_DETAILS;

/**
 * Partial lets the purpose type hold values that have no wording here. Looking one of those up
 * gives undefined, so callers must cope with that.
 */
const PURPOSES: Partial<Record<NonNullable<Loan['purpose']>, string>> = {
  ACQUISITION_AND_NEW_CONSTRUCTION: copy.PURPOSE_ACQUISITION_AND_NEW_CONSTRUCTION,
  NEW_CONSTRUCTION: copy.PURPOSE_NEW_CONSTRUCTION,
  PURCHASE: copy.PURPOSE_PURCHASE,
  PURCHASE_AND_RENOVATION: copy.PURPOSE_PURCHASE_AND_RENOVATION,
  REFINANCE_CASH_OUT: copy.PURPOSE_REFINANCE_AND_CASH_OUT,
  REFINANCE_AND_RENOVATION: copy.PURPOSE_REFINANCE_AND_RENOVATION,
};

/**
 * A missing purpose comes back as it is, without a lookup.
 */
export const purposeDescription = (purpose: Loan['purpose']) => purpose && PURPOSES[purpose];

const term = whenPresent((months) => `${months}mo`);
/**
 * Exactly 0 months already reads 'Overdue'. One decimal is kept even for whole numbers, so 3 reads
 * '3.0mo'.
 */
const remainingTerm = whenPresent((months) => (months > 0 ? `${months.toFixed(1)}mo` : 'Overdue'));

export function sizeFacts({ amountMaxInvestmentCents, securityPosition }: Loan): Fact[] {
  // A missing position would get the second-lien text too, which is why the value below checks
  // securityPosition again before using it.
  const lien = securityPosition === 'Senior' ? copy.FIRST_LIEN : copy.SECOND_LIEN;
  return [
    { label: copy.TOTAL_LOAN_AMOUNT, value: dollars(amountMaxInvestmentCents) },
    { label: copy.LOAN_POSITION, value: securityPosition ? lien : undefined },
  ];
}

export const termFacts = (loan: Loan): Fact[] => [
  { label: copy.RATE, value: percent(loan.rate) },
  { label: copy.PROJECTED_TERM, value: term(loan.projectedTermMonths) },
  {
    label: copy.LOAN_TO_ARV,
    info: copy.LOAN_TO_ARV_SCORE_INFO,
    value: percent(loan.loanToArvPercentage),
  },
  { label: copy.INVESTORS, value: count(loan.investorsCount) },
];

export const fundingFacts = (loan: Loan): Fact[] => [
  { label: copy.REMAINING_TERM, value: remainingTerm(loan.remainingTermMonths) },
  { label: copy.REMAINING_AMOUNT, value: dollars(loan.amountRemainingCents) },
  { label: copy.REMAINING_DAYS, value: count(loan.daysBeforeClosing) },
];
