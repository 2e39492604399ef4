import { DailyCorbelDisbursementGroupCollectionDocument } from '@/app/api/generated/operations';
import { failureText } from '@/app/frame/requests/failureText';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

interface DisbursementPage {
  accountSecureId: string | null | undefined;
  pageNumber: number;
  resultsPerPage: number;
  onPageCount: (pageCount: number | null | undefined) => void;
}

/** One page of the days on which the Corbel Portfolio has paid an account. */
export function useDailyCorbelDisbursementGroupCollection({
  accountSecureId,
  onPageCount,
  ...page
}: DisbursementPage) {
  const { data, loading, failure, refetch } = useApiQuery(
    DailyCorbelDisbursementGroupCollectionDocument,
    {
      variables: { accountSecureId: accountSecureId ?? '', ...page },
      skip: !accountSecureId,
      fetchPolicy: 'cache-and-network',
      onData: ({ dailyCorbelDisbursementGroupCollection: answered }) =>
        onPageCount(answered?.paginationMetadata?.totalPageCount),
    },
  );

  const collection = data?.dailyCorbelDisbursementGroupCollection;

  return {
    dailyDisbursementGroupCollection: collection,
    loading: loading && !data,
    isEmpty: !failure && !collection?.dailyCorbelDisbursementGroups?.length,
    error: failureText(failure),
    refetch,
  };
}
