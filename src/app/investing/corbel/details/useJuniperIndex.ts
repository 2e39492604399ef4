import { JuniperIndexDocument } from '@/app/api/generated/operations';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

/** The index product that came before the Corbel REIT. */
export function useJuniperIndex({ accountSecureId }: { accountSecureId?: string | null }) {
  const { data } = useApiQuery(JuniperIndexDocument, {
    variables: { accountSecureId: accountSecureId ?? '', pageNumber: 1, resultsPerPage: 10 },
    skip: !accountSecureId,
    fetchPolicy: 'cache-and-network',
  });

  return { juniperIndexData: data?.juniperIndex ?? undefined };
}
