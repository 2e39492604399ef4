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
  const { collection, loading, pageNumber, setPageNumber, canCancel, askToCancel, isCancelling } =
    useRunHistory(resultsPerPage);

  return (
    <DayList
      loading={loading}
      emptyText={collection ? undefined : strings.ACCOUNT_RUNS.NO_INVESTMENTS_FOUND}
      currentPage={pageNumber}
      totalPageCount={showPagination ? collection?.paginationMetadata?.totalPageCount : undefined}
      setPageNumber={setPageNumber}
    >
      {collection?.autoInvestorAccountRuns?.map((run) => (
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
