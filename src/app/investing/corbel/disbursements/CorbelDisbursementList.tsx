import { DayList } from '@/app/ui/day-list/DayList';
import { usePager } from '@/app/ui/day-list/usePager';
import { strings } from '@/app/vocabulary';
import { DisbursementRow } from './DisbursementRow';
import { useDailyCorbelDisbursementGroupCollection } from './useDailyCorbelDisbursementGroupCollection';

interface CorbelDisbursementListProps {
  accountSecureId: string | null | undefined;
  resultsPerPage: number;
}

export function CorbelDisbursementList(query: CorbelDisbursementListProps) {
  const { onPageCount, ...pager } = usePager();
  const {
    dailyDisbursementGroupCollection: collection,
    loading,
    isEmpty,
    error,
    refetch,
  } = useDailyCorbelDisbursementGroupCollection({
    ...query,
    pageNumber: pager.currentPage,
    onPageCount,
  });

  return (
    <DayList
      {...pager}
      loading={loading}
      emptyText={isEmpty ? strings.DISBURSEMENTS_HISTORY.NO_DISBURSEMENTS_FOUND : undefined}
      error={error}
      onRetry={refetch}
    >
      {collection?.dailyCorbelDisbursementGroups?.map((day, index) => (
        <DisbursementRow key={day.disbursementDate ?? index} day={day} />
      ))}
    </DayList>
  );
}
