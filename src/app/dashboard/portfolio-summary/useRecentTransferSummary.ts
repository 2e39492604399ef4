import { GET_AMOUNT_RECENTLY_TRANSFERRED_IN } from '@/app/api/transfers';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

const LOOK_BACK_DAYS = 1000;

/** The deposits that are still on their way into the account. */
export function useRecentTransferSummary({ accountSecureId }: { accountSecureId: string | null }) {
  const { data, loading, refetch } = useApiQuery(GET_AMOUNT_RECENTLY_TRANSFERRED_IN, {
    variables: { accountSecureId: accountSecureId ?? '', numberOfDays: LOOK_BACK_DAYS },
    skip: !accountSecureId,
  });

  return {
    recentTransferSummary: data?.amountRecentlyTransferredIn,
    loading: loading && !data,
    refetch,
  };
}
