import { useState } from 'react';
import { useRefetchOnPulse } from '@/app/frame/refresh/useRefetchOnPulse';
import { DayList } from '@/app/ui/day-list/DayList';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import { DisbursementRow } from './DisbursementRow';
import { useDailyCorbelDisbursementGroupCollection } from './useDailyCorbelDisbursementGroupCollection';

interface CorbelDisbursementListProps {
  accountSecureId: string | null | undefined;
  resultsPerPage: number;
  needsRefetch?: boolean;
}

export function CorbelDisbursementList({ needsRefetch, ...query }: CorbelDisbursementListProps) {
  const [pageNumber, setPageNumber] = useState(1);
  // Outlives its page, so that the pager stays while the next one loads, and after that fails.
  const [lastPageCount, setLastPageCount] = useState<number | null>();
  const {
    dailyDisbursementGroupCollection: collection,
    loading,
    error,
    refetch,
  } = useDailyCorbelDisbursementGroupCollection({ ...query, pageNumber });
  useRefetchOnPulse(needsRefetch, refetch);

  const totalPageCount = collection?.paginationMetadata?.totalPageCount ?? lastPageCount;
  const isEmpty = !collection && !totalPageCount;

  function turnTo(page: number) {
    setLastPageCount(totalPageCount);
    setPageNumber(page);
  }

  return (
    <DayList
      loading={loading}
      emptyText={isEmpty ? strings.DISBURSEMENTS_HISTORY.NO_DISBURSEMENTS_FOUND : undefined}
      currentPage={pageNumber}
      totalPageCount={totalPageCount}
      setPageNumber={turnTo}
    >
      {error ? (
        <CustomText unmask textCenter p3 role="alert">
          {error}
        </CustomText>
      ) : null}
      {collection?.dailyCorbelDisbursementGroups?.map((day, index) => (
        <DisbursementRow key={day.disbursementDate ?? index} day={day} />
      ))}
    </DayList>
  );
}
