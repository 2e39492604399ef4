import { useState } from 'react';
import { DAILY_CORBEL_DISBURSEMENT_GROUP_COLLECTION } from '@/app/api/products';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

const DAYS_PER_PAGE = 10;

/** What the Corbel Portfolio has paid to an account, a page of days at a time. */
export function useDailyCorbelDisbursementGroupCollection(
  accountSecureId: string | null | undefined,
) {
  const [pageNumber, setPageNumber] = useState(1);
  // Outlives its page, so that the pager stays while the next one loads, and after that fails.
  const [lastPageCount, setLastPageCount] = useState<number | null>();

  const { data, loading, failure, refetch } = useApiQuery(
    DAILY_CORBEL_DISBURSEMENT_GROUP_COLLECTION,
    {
      variables: {
        accountSecureId: accountSecureId ?? '',
        pageNumber,
        resultsPerPage: DAYS_PER_PAGE,
      },
      skip: !accountSecureId,
      fetchPolicy: 'cache-and-network',
    },
  );
  const collection = data?.dailyCorbelDisbursementGroupCollection;
  const totalPageCount = collection ? collection.paginationMetadata?.totalPageCount : lastPageCount;

  function turnTo(page: number) {
    setLastPageCount(totalPageCount);
    setPageNumber(page);
  }

  return {
    days: collection ? (collection.dailyCorbelDisbursementGroups ?? []) : undefined,
    loading: loading && !data,
    failure: data ? undefined : failure,
    pageNumber,
    /** Undefined until a first page is in. */
    totalPageCount,
    turnTo,
    refetch,
  };
}
