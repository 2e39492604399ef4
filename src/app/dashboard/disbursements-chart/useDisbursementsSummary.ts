import { DisbursementsSummaryDocument } from '@/app/api/generated/operations';
import { useIsAwaitingAccounts } from '@/app/frame/refresh/useIsAwaitingAccounts';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { useNow } from '@/app/ui/timing/useNow';
import { rangeLookBacks } from '../earnings-chart/ranges';
import type { DisbursementsScope } from '../earnings-chart/useDisbursementsOverTime';

/** What the accounts were paid in each of the four ranges, as totals. */
export function useDisbursementsSummary({ createdAt, ...scope }: DisbursementsScope) {
  const isAwaitingAccounts = useIsAwaitingAccounts();
  const now = useNow();
  const { data, loading } = useApiQuery(DisbursementsSummaryDocument, {
    variables: { ...scope, ...rangeLookBacks(createdAt, now) },
    question: scope,
    skip: scope.accountSecureIds.length === 0,
    fetchPolicy: 'cache-and-network',
  });
  const { OneWeek: ThisWeek, MonthToDate, YearToDate, AllTime } = data ?? {};
  const isComplete = ThisWeek && MonthToDate && YearToDate && AllTime;

  return {
    formattedDisbursementsSummary: isComplete
      ? { ThisWeek, MonthToDate, YearToDate, AllTime }
      : undefined,
    loading: isAwaitingAccounts || loading,
  };
}
