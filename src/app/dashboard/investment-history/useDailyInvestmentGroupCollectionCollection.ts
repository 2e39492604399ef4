import { DailyInvestmentGroupCollectionDocument } from '@/app/api/generated/operations';
import { useIsAwaitingAccounts } from '@/app/frame/refresh/useIsAwaitingAccounts';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { useQuestionState } from '@/app/frame/requests/useQuestionState';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { SecurityTypeName, type SecuritySubtypeName } from '@/app/vocabulary';

export interface InvestmentFilter {
  accountSecureId: string | null;
  /** How many days a page holds. */
  resultsPerPage: number;
  /** Loans when absent. */
  securityTypes?: SecurityTypeName[];
  securitySubtypes?: SecuritySubtypeName[];
}

interface Position {
  pageNumber: number;
  /** Outlives its page, so that the pager stays while the next one loads, and after that fails. */
  lastPageCount?: number | null;
}

/** An account's purchases, a page of days at a time. */
export function useDailyInvestmentGroupCollectionCollection({
  accountSecureId,
  securityTypes = [SecurityTypeName.Loan],
  securitySubtypes,
  resultsPerPage,
}: InvestmentFilter) {
  const { enqueueSnackbar } = useOverlay();
  const isAwaitingAccounts = useIsAwaitingAccounts();
  const [{ pageNumber, lastPageCount }, move] = useQuestionState<Position>(accountSecureId, () => ({
    pageNumber: 1,
  }));

  const { data, loading, failed, refetch } = useApiQuery(DailyInvestmentGroupCollectionDocument, {
    variables: {
      accountSecureId: accountSecureId ?? '',
      pageNumber,
      resultsPerPage,
      securityTypes,
      securitySubtypes: securitySubtypes ?? null,
    },
    skip: !accountSecureId,
    // A cancellation can take the last page away.
    onData({ dailyInvestmentGroupCollection: answered }) {
      const pageCount = answered?.paginationMetadata?.totalPageCount ?? pageNumber;
      const lastPage = Math.max(pageCount, 1);
      if (pageNumber > lastPage) move(() => ({ pageNumber: lastPage, lastPageCount: pageCount }));
    },
    onFailure: ({ handled }) => handled || enqueueSnackbar({ body: 'Error fetching data' }),
  });
  const collection = data?.dailyInvestmentGroupCollection;
  const totalPageCount = collection?.paginationMetadata?.totalPageCount ?? lastPageCount;

  return {
    days: collection ? (collection.dailyInvestmentGroups ?? []) : undefined,
    loading: isAwaitingAccounts || (loading && !data),
    failed,
    pageNumber,
    totalPageCount,
    turnTo: (page: number) => move(() => ({ pageNumber: page, lastPageCount: totalPageCount })),
    refetch,
  };
}
