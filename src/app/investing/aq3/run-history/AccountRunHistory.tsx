import { DayList } from '@/app/ui/day-list/DayList';
import { strings } from '@/app/vocabulary';
import { RunRow } from './RunRow';
import { useRunHistory } from './useRunHistory';

interface AccountRunHistoryProps {
  resultsPerPage: number;
  showPagination?: boolean;
}

/** The automatic account's runs, a page at a time. */
export function AccountRunHistory({
  resultsPerPage,
  showPagination = true,
}: AccountRunHistoryProps) {
  const { runs, pager, canCancel, askToCancel, isCancelling } = useRunHistory(resultsPerPage);

  return (
    <DayList
      {...pager}
      totalPageCount={showPagination ? pager.totalPageCount : undefined}
      loading={runs.loading}
      emptyText={runs.isEmpty ? strings.ACCOUNT_RUNS.NO_INVESTMENTS_FOUND : undefined}
      error={runs.error}
      onRetry={runs.refetch}
    >
      {runs.autoInvestorAccountRunCollection?.autoInvestorAccountRuns?.map((run) => (
        <RunRow
          key={run.id}
          run={run}
          onCancel={canCancel(run) ? () => askToCancel(run) : undefined}
          isCancelling={isCancelling}
        />
      ))}
    </DayList>
  );
}
