import { AutoInvestorAccountRunCollectionDocument } from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { failureText } from '@/app/frame/requests/failureText';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

interface RunPage {
  pageNumber: number;
  resultsPerPage: number;
  onPageCount: (pageCount: number | null | undefined) => void;
  /** Not called when the app has acted on the failure already, as it does on an outage. */
  onError: () => void;
}

/** One page of the automatic account's runs, whichever account is selected. */
export function useAutoInvestorAccountRunCollection({ onPageCount, onError, ...page }: RunPage) {
  const { autoInvestorAccountId } = useAccounts();
  const { data, loading, failure, refetch } = useApiQuery(
    AutoInvestorAccountRunCollectionDocument,
    {
      variables: { accountId: autoInvestorAccountId ?? '', ...page },
      skip: !autoInvestorAccountId,
      onData: ({ autoInvestorAccountRunCollection: answered }) =>
        onPageCount(answered?.paginationMetadata?.totalPageCount),
      onFailure: ({ handled }) => handled || onError(),
    },
  );

  const collection = data?.autoInvestorAccountRunCollection ?? null;

  return {
    autoInvestorAccountRunCollection: collection,
    loading: loading && !data,
    isEmpty: !failure && !collection?.autoInvestorAccountRuns?.length,
    error: failureText(failure),
    refetch,
  };
}
