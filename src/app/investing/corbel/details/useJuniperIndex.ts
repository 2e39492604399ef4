import { JUNIPER_INDEX_QUERY } from '@/app/api/products';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

/** The index product that came before the Corbel REIT. */
export function useJuniperIndex({ accountSecureId }: { accountSecureId?: string | null }) {
  const { data } = useApiQuery(JUNIPER_INDEX_QUERY, {
    variables: { accountSecureId: accountSecureId ?? '', pageNumber: 1, resultsPerPage: 10 },
    skip: !accountSecureId,
    fetchPolicy: 'cache-and-network',
  });

  return { juniperIndexData: data?.juniperIndex ?? undefined };
}
