import { FundsTransferTargetsDocument } from '@/app/api/generated/operations';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

/**
 * Where the user's money may come from, where it may go, and how much of it. Every screen asks
 * afresh, so its limits are those of the moment it opened.
 */
export function useFundsTransferTargets() {
  const { data, loading, failure, refetch } = useApiQuery(FundsTransferTargetsDocument, {
    report: 'none',
  });

  return {
    fundsTransferTargets: data?.fundsTransferTargets ?? undefined,
    /** Loading, with nothing to choose from yet. */
    loading: loading && !data,
    error: failure,
    refetch,
  };
}
