import {
  ConnectAchWithPlaidDocument,
  type ConnectAchWithPlaidMutationVariables,
} from '@/app/api/generated/operations';
import { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';

/** Turns what Plaid Link handed back into the account's linked bank. */
export function useConnectAchWithPlaid() {
  const { mutate, loading } = useApiMutation(ConnectAchWithPlaidDocument);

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
