import { DisbursementsOverTimeDocument } from '@/app/api/generated/operations';
import { useIsAwaitingAccounts } from '@/app/frame/refresh/useIsAwaitingAccounts';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { formatRepaymentData } from '@/app/ui/projection/formatRepaymentData';
import { useNow } from '@/app/ui/timing/useNow';
import type { SecuritySubtypeName } from '@/app/vocabulary';
import { rangeSeriesVariables } from './ranges';

export interface DisbursementsScope {
  /** Nothing is sent while there are none. */
  accountSecureIds: string[];
  createdAt: string | null | undefined;
  securitySubtypes: SecuritySubtypeName[];
}

/** What the accounts were paid in each of the four ranges, as bar-chart series. */
export function useDisbursementsOverTime({ createdAt, ...scope }: DisbursementsScope) {
  const isAwaitingAccounts = useIsAwaitingAccounts();
  const now = useNow();
  const { data, loading } = useApiQuery(DisbursementsOverTimeDocument, {
    variables: { ...scope, ...rangeSeriesVariables(createdAt, now) },
    question: scope,
    skip: scope.accountSecureIds.length === 0,
  });
  const isComplete = data?.AllTime && data.YearToDate && data.MonthToDate && data.OneWeek;

  return {
    chartData: isComplete ? formatRepaymentData(data) : undefined,
    chartDataLoading: isAwaitingAccounts || (loading && !isComplete),
  };
}
