import { AmountRecentlyTransferredInDocument } from '@/app/api/generated/operations';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

const LOOK_BACK_DAYS = 1000;

/** The deposits that are still on their way into the account. */
export function useRecentTransferSummary({ accountSecureId }: { accountSecureId: string | null }) {
  const { data, loading } = useApiQuery(AmountRecentlyTransferredInDocument, {
    variables: { accountSecureId: accountSecureId ?? '', numberOfDays: LOOK_BACK_DAYS },
    skip: !accountSecureId,
    reloadsAlone: true,
  });

  return {
    recentTransferSummary: data?.amountRecentlyTransferredIn,
    loading: loading && !data,
  };
}
