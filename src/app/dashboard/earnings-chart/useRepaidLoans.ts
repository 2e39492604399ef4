import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useIsAwaitingAccounts } from '@/app/frame/refresh/useIsAwaitingAccounts';
import type { RepaidLoans } from './earningsFigures';
import type { RangeKey } from './ranges';
import { useRepaymentsSummary } from './useRepaymentsSummary';

/** The selected account's repaid loans in one range. All time comes with the account itself. */
export function useRepaidLoans(range: RangeKey) {
  const { account, accountsError } = useAccounts();
  const isAwaitingAccounts = useIsAwaitingAccounts();
  const rollups = useRepaymentsSummary(account?.id);

  const allTime = account?.summary?.repaidLoanInvestmentsSummary;
  const answered = (rollup?: RepaidLoans | null) =>
    rollups.isAnswered ? (rollup ?? {}) : undefined;
  const repaid = {
    ThisWeek: answered(rollups.summaryThisWeek),
    MonthToDate: answered(rollups.summaryThisMonth),
    YearToDate: answered(rollups.summaryThisYear),
    AllTime: allTime && !accountsError ? { ...allTime, securityCount: allTime.count } : undefined,
  }[range];

  return {
    repaid,
    loading: !repaid && (isAwaitingAccounts || rollups.loading),
    allTimePrincipalCents: allTime?.repaidPrincipalCents,
  };
}
