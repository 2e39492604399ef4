import {
  ConnectAchWithPlaidDocument,
  type ConnectAchWithPlaidMutationVariables,
} from '@/app/api/generated/operations';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useFailures } from '@/app/frame/requests/useFailures';

/** Turns what Plaid Link handed back into the account's linked bank. */
export function useConnectAchWithPlaid() {
  const failures = useFailures({});
  const { mutate, loading } = useApiMutation(ConnectAchWithPlaidDocument);

  /** Rejects with a `RequestFailure`, also when the answer names no usable funding source. */
  async function connectAchWithPlaid(call: { variables: ConnectAchWithPlaidMutationVariables }) {
    const payload = await mutate(call.variables);
    if (!payload.fundingSource?.id || !payload.fundingSource.state) {
      throw failures.generic('other', 'Invalid funding source');
    }
    return payload;
  }

  return { connectAchWithPlaid, loading };
}
