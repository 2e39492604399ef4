import { formatSignedCents } from '@/app/ui/format/formatCents';
import { formatPercentage } from '@/app/ui/format/formatPercentage';
import { strings } from '@/app/vocabulary';

const copy = strings.EARNINGS;

export interface RepaidLoans {
  securityCount?: number | null;
  actualRateOfReturn?: number | null;
  repaidInterestCents?: number | null;
  repaidPrincipalCents?: number | null;
}

/** The five figures of one range. Without `repaid` they are unknown, which is not the same as 0. */
export function earningsFigures(repaid: RepaidLoans | undefined) {
  const known = (value: number | null | undefined) => repaid && (value ?? 0);
  const totalCents = (repaid?.repaidPrincipalCents ?? 0) + (repaid?.repaidInterestCents ?? 0);

  return [
    {
      label: copy.REPAID_LOANS_LABEL,
      explanation: copy.REPAID_LOANS_INFO,
      amount: String(known(repaid?.securityCount) ?? '-'),
    },
    {
      label: copy.AVERAGE_RETURN_LABEL,
      explanation: copy.AVERAGE_RETURN_INFO,
      amount: formatPercentage(known(repaid?.actualRateOfReturn)),
    },
    {
      label: copy.NET_EARNINGS_LABEL,
      explanation: copy.NET_EARNINGS_INFO,
      amount: formatSignedCents(known(repaid?.repaidInterestCents)),
    },
    {
      label: copy.CAPITAL_RETURN_LABEL,
      explanation: copy.CAPITAL_RETURN_INFO,
      amount: formatSignedCents(known(repaid?.repaidPrincipalCents)),
    },
    {
      label: copy.TOTAL_REPAID_LABEL,
      explanation: copy.TOTAL_REPAID_INFO,
      amount: formatSignedCents(known(totalCents)),
    },
  ];
}
