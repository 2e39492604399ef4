import { formatPercentage } from '@/app/ui/format/formatPercentage';
import { strings } from '@/app/vocabulary';
import { formatCents } from '../balance/formatCents';

const DEFAULT_HIGH_RETURN_PERCENT = 20;
const copy = strings.AQ3_PORTFOLIO_SUMMARY;

/** The loan view has only the first three. */
export interface SummaryFigures {
  moneyAtWorkCents?: number | null;
  loanCount?: number | null;
  annualizedReturn?: number | null;
  availableCents?: number;
  cashTargetCents?: number | null;
  pendingTransferCents?: number | null;
}

export interface SummaryCell {
  label: string;
  amount: string;
  italic?: boolean;
  isReturn?: boolean;
}

/** Without `figures` they are unknown, which is not the same as 0. */
export function summaryItems(figures: SummaryFigures | undefined): SummaryCell[] {
  const known = (value: number | null | undefined) => figures && (value ?? 0);
  const { availableCents, cashTargetCents, pendingTransferCents } = figures ?? {};

  const cells = [
    { label: copy.TOTAL_VALUE, amount: formatCents(known(figures?.moneyAtWorkCents)) },
    availableCents !== undefined && {
      label: copy.AVAILABLE_TO_INVEST,
      amount: formatCents(availableCents),
    },
    { label: copy.TOTAL_LOANS, amount: String(known(figures?.loanCount) ?? '-') },
    {
      label: copy.ANNUALIZED_RETURN,
      amount: formatPercentage(known(figures?.annualizedReturn)),
      isReturn: true,
    },
    (cashTargetCents ?? 0) > 0 && {
      label: copy.CASH_TARGET,
      amount: formatCents(known(cashTargetCents)),
    },
    (pendingTransferCents ?? 0) > 0 && {
      label: copy.PENDING_TRANSFER,
      amount: formatCents(known(pendingTransferCents)),
      italic: true,
    },
  ];
  return cells.filter((cell) => cell !== false);
}

/** Whether a return is high enough to need explaining. An unreadable threshold is never reached. */
export function isHighReturn(percent: number | null | undefined, threshold: string | null) {
  const limit = threshold === null ? DEFAULT_HIGH_RETURN_PERCENT : Number.parseInt(threshold, 10);
  return (percent ?? 0) >= limit;
}
