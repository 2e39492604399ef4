import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { currencyFormatter } from '@/app/ui/format/currencyFormatter';
import { removeCents } from '@/app/ui/format/removeCents';
import { strings } from '@/app/vocabulary';
import type { Loan } from '../Loan';
import { percent, whenPresent, type Fact } from '../panel/facts';

const copy = strings.LRO_DETAILS;

const wholeDollars = whenPresent((cents) => removeCents(currencyFormatter.format(cents / 100)));

export function financialFacts(loan: Loan): Fact[] {
  const {
    borrowerEquityCents: equity,
    amountWithDrawOffsetsCents: borrowed,
    afterRepairValueCents: afterRepair,
  } = loan;
  const cost =
    typeof equity === 'number' && typeof borrowed === 'number' ? equity + borrowed : undefined;
  const margin =
    typeof afterRepair === 'number' && cost !== undefined ? afterRepair - cost : undefined;

  return [
    {
      label: copy.SKIN_IN_THE_GAME_LABEL,
      info: copy.SKIN_IN_THE_GAME_INFO,
      value: wholeDollars(equity),
    },
    { label: copy.ALDERQUAY_LOAN_LABEL, value: wholeDollars(borrowed) },
    { label: copy.TOTAL_PROJECT_COST_LABEL, value: wholeDollars(cost) },
    { label: copy.MARGIN_LABEL, info: copy.MARGIN_INFO, value: wholeDollars(margin) },
    { label: copy.COMPLETE_ARV_LABEL, value: wholeDollars(afterRepair) },
    {
      label: copy.PURCHASE_PRICE_LABEL,
      info: copy.PURCHASE_PRICE_INFO,
      value: wholeDollars(loan.purchasePriceCents),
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
