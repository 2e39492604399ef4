import { AUTO_INVESTOR_ACCOUNT_RUN_COLLECTION } from '@/app/api/autoInvestor';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

interface RunPage {
  pageNumber: number;
  resultsPerPage: number;
  /** Not called when the app has acted on the failure already, as it does on an outage. */
  onError: () => void;
}

/** One page of the automatic account's runs, whichever account is selected. */
export function useAutoInvestorAccountRunCollection({ onError, ...page }: RunPage) {
  const { autoInvestorAccountId } = useAccounts();
  const { data, loading, refetch } = useApiQuery(AUTO_INVESTOR_ACCOUNT_RUN_COLLECTION, {
    variables: { accountId: autoInvestorAccountId ?? '', ...page },
    skip: !autoInvestorAccountId,
    onFailure: ({ handled }) => handled || onError(),
  });

  return {
    autoInvestorAccountRunCollection: data?.autoInvestorAccountRunCollection ?? null,
    loading: loading && !data,
    refetch,
  };
}
