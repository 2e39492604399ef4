import {
  GetTransactionHistoryDocument,
  type GetTransactionHistoryQuery,
} from '@/app/api/generated/operations';
import { usePagedList } from '@/app/frame/requests/usePagedList';

interface HistoryOptions {
  /** Nothing is sent while there are none. */
  accountSecureIds: string[];
  /** The page size. */
  results: number;
}

const lastCursorOf = (answer: GetTransactionHistoryQuery | undefined) =>
  answer?.transactionHistory?.edges?.findLast((edge) => edge?.cursor)?.cursor ?? null;

// An id can come twice, once for each side of a move between the user's own accounts.
function readPage({ transactionHistory: page }: GetTransactionHistoryQuery) {
  return page?.transactions?.flatMap((transaction, index) => {
    if (!transaction) return [];
    const key = page.edges?.[index]?.cursor ?? `${transaction.__typename} ${transaction.id}`;
    return { transaction, key };
  });
}

/** The accounts' transactions in the backend's order, a page at a time. */
export function useTransactionHistory({ accountSecureIds, results }: HistoryOptions) {
  const { items, data, loading, loadingMore, failed, hasMore, loadMore, refresh } = usePagedList(
    GetTransactionHistoryDocument,
    {
      variables: (lastAnswer) => ({
        accountSecureIds,
        results,
        after: lastCursorOf(lastAnswer),
      }),
      readPage,
      keyOf: ({ key }) => key,
      skip: accountSecureIds.length === 0,
    },
  );
  const isShort = items.length < results && !data?.transactionHistory?.transactions?.includes(null);

  return {
    /** Missing until the first page is in. A refresh keeps the old ones meanwhile. */
    transactions: data && items,
    /** The first page is in flight. */
    transactionHistoryLoading: loading && !loadingMore,
    nextTransactionsHistoryLoading: loadingMore,
    /** The last request failed, and no other has been sent since. */
    failed: failed && !loading,
    refetchTransactionHistory: refresh,
    fetchNextTransactions() {
      if (hasMore && !isShort) void loadMore();
    },
  };
}
