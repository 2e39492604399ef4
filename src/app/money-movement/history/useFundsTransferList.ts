import { useState } from 'react';
import {
  FundsTransferListDocument,
  type FundsTransferListQueryVariables,
} from '@/app/api/generated/operations';
import { failureText } from '@/app/frame/requests/failureText';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { BaseSortField, Order } from '@/app/vocabulary';

/** Asks for one page of all the user's transfers, the newest first. */
export function newestTransfers(resultsPerPage: number, pageNumber = 1) {
  return {
    paginationAttributes: { pageNumber, resultsPerPage },
    sortAttributes: { field: BaseSortField.CreatedAt, order: Order.Desc },
  };
}

export function useFundsTransferList({
  accountSecureId = null,
  ...page
}: FundsTransferListQueryVariables = {}) {
  const [error, setError] = useState<string | null>(null);
  const { data, loading, failed, refetch } = useApiQuery(FundsTransferListDocument, {
    variables: { accountSecureId, ...page },
    fetchPolicy: 'cache-and-network',
    onData: () => setError(null),
    onFailure: (failure) => setError(failureText(failure)),
  });

  return {
    fundsTransferList: data?.fundsTransferList ?? undefined,
    loading,
    failed,
    error,
    setError,
    /** Resolves with the fresh answer, or with undefined when the request failed. */
    refetchFundTransferList: refetch,
  };
}
