import { AvailableReitDocument } from '@/app/api/generated/operations';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

/** The Corbel Portfolio's offerings, with the account's limits. The first is the one on sale. */
export function useCorbelPortfolioV2({ accountSecureId }: { accountSecureId?: string | null }) {
  const { data, loading, failure, refetch } = useApiQuery(AvailableReitDocument, {
    variables: { accountSecureId: accountSecureId ?? '' },
    skip: !accountSecureId,
    fetchPolicy: 'cache-and-network',
    report: 'generic',
  });
  const corbelPortfolioV2 = data?.corbelPortfolioV2 ?? undefined;

  return {
    corbelPortfolioV2,
    corbelProduct: corbelPortfolioV2?.[0],
    loading,
    error: failure,
    refetch,
  };
}
