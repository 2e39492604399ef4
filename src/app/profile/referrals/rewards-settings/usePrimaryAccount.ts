import { PrimaryAccountDocument, SetPrimaryAccountDocument } from '@/app/api/generated/operations';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';

/** The account into which referral rewards are paid. */
export function usePrimaryAccount() {
  const query = useApiQuery(PrimaryAccountDocument, { report: 'none' });
  const mutation = useApiMutation(SetPrimaryAccountDocument, {
    recheckQueries: [PrimaryAccountDocument],
    noPayloadMessage: 'Set primary account failed',
  });

  async function setPrimaryAccount({ accountSecureId }: { accountSecureId?: string | null }) {
    if (!accountSecureId) throw new Error('Account secure ID is required');
    return mutation.mutate({ input: { primaryAccountSecureId: accountSecureId } });
  }

  return {
    primaryAccountSecureId: query.data?.fetchUserByClient?.primaryAccountSecureId,
    primaryAccountLoading: query.loading,
    primaryAccountError: query.failure,
    setPrimaryAccount,
    setPrimaryAccountLoading: mutation.loading,
  };
}
