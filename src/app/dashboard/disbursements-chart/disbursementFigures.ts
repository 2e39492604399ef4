import type { DisbursementsSummary } from '@/app/api/records';
import { formatSignedCents } from '@/app/ui/format/formatCents';
import { strings } from '@/app/vocabulary';

const copy = strings.EARNINGS;

/** The three figures of one range. Without `paid` they are unknown, which is not the same as 0. */
export function disbursementFigures(paid: DisbursementsSummary | undefined) {
  const money = (cents: number | null | undefined) => formatSignedCents(paid && (cents ?? 0));

  return [
    { label: copy.NET_EARNINGS_LABEL, amount: money(paid?.repaidInterestCents) },
    { label: copy.CAPITAL_RETURN_LABEL, amount: money(paid?.repaidPrincipalCents) },
    { label: copy.TOTAL_DISBURSED_LABEL, amount: money(paid?.totalPaymentsAmountCents) },
  ];
}
