/*
 * Builds a loan's financial facts in the order of the returned list. Most values are formatted
 * straight from the loan, but the total cost and the margin are worked out here in cents, and each
 * stays undefined when one of its inputs is missing.
 */
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { wholeDollars } from '@/app/ui/format/wholeDollars';
import { strings } from '@/app/vocabulary';
import type { Loan } from '../Loan';
import { percent, whenPresent, type Fact } from '../panel/facts';

const copy = strings.LRO_DETAILS;

const money = whenPresent(wholeDollars);

export function financialFacts(loan: Loan): Fact[] {
  const {
    borrowerEquityCents: equity,
    amountWithDrawOffsetsCents: borrowed,
    afterRepairValueCents: afterRepair,
  } = loan;
  // The typeof checks let a real 0 through, which a truthiness test would drop. Equity of
  // 5,000,000 cents and a loan of 20,000,000 give a cost of 25,000,000.
  const cost =
    typeof equity === 'number' && typeof borrowed === 'number' ? equity + borrowed : undefined;
  // With that cost, an after-repair value of 30,000,000 leaves 5,000,000 cents. The margin goes
  // negative when the cost is higher; nothing clamps it.
  const margin =
    typeof afterRepair === 'number' && cost !== undefined ? afterRepair - cost : undefined;

  return [
    {
      label: copy.SKIN_IN_THE_GAME_LABEL,
      info: copy.SKIN_IN_THE_GAME_INFO,
      value: money(equity),
    },
    { label: copy.ALDERQUAY_LOAN_LABEL, value: money(borrowed) },
    { label: copy.TOTAL_PROJECT_COST_LABEL, value: money(cost) },
    { label: copy.MARGIN_LABEL, info: copy.MARGIN_INFO, value: money(margin) },
    { label: copy.COMPLETE_ARV_LABEL, value: money(afterRepair) },
    {
      label: copy.PURCHASE_PRICE_LABEL,
      info: copy.PURCHASE_PRICE_INFO,
      value: money(loan.purchasePriceCents),
    },
    {
      label: copy.PURCHASE_DATE_LABEL,
      value: formatCalendarDay(loan.propertyPurchasedOn, 'MM/dd/yyyy'),
    },
    {
      label: copy.LOAN_TO_ARV_LABEL,
      info: copy.LOAN_TO_ARV_INFO,
      value: percent(loan.loanToValuePercentage),
    },
    {
      label: copy.LOAN_TO_TOTAL_PROJECT_COST_LABEL,
      info: copy.LOAN_TO_TOTAL_PROJECT_COST_INFO,
      value: percent(loan.loanToProjectCostsPercentage),
    },
  ];
}
