import { formatSignedCents } from '@/app/ui/format/formatCents';
import { formatPercentage } from '@/app/ui/format/formatPercentage';
import { strings } from '@/app/vocabulary';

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
    { label: copy.TOTAL_VALUE, amount: formatSignedCents(known(figures?.moneyAtWorkCents)) },
    availableCents !== undefined && {
      label: copy.AVAILABLE_TO_INVEST,
      amount: formatSignedCents(availableCents),
    },
    { label: copy.TOTAL_LOANS, amount: String(known(figures?.loanCount) ?? '-') },
    {
      label: copy.ANNUALIZED_RETURN,
      amount: formatPercentage(known(figures?.annualizedReturn)),
      isReturn: true,
    },
    (cashTargetCents ?? 0) > 0 && {
      label: copy.CASH_TARGET,
      amount: formatSignedCents(known(cashTargetCents)),
    },
    (pendingTransferCents ?? 0) > 0 && {
      label: copy.PENDING_TRANSFER,
      amount: formatSignedCents(known(pendingTransferCents)),
      italic: true,
    },
  ];
  return cells.filter((cell) => cell !== false);
}
