import { CONNECT_ACH_WITH_PLAID } from '@/app/api/bankAccounts';
import type { ConnectAchWithPlaidMutationVariables } from '@/app/api/generated/types';
import { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';

/** Turns what Plaid Link handed back into the account's linked bank. */
export function useConnectAchWithPlaid() {
  const { mutate, loading } = useApiMutation(CONNECT_ACH_WITH_PLAID);

  /** Rejects with a `RequestFailure`, also when the answer names no usable funding source. */
  async function connectAchWithPlaid(call: { variables: ConnectAchWithPlaidMutationVariables }) {
    const payload = await mutate(call.variables);
    if (!payload.fundingSource?.id || !payload.fundingSource.state) {
      throw new RequestFailure('noPayload');
    }
    return payload;
  }

  return { connectAchWithPlaid, loading };
}
