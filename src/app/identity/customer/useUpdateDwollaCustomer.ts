import type { UpdateDwollaCustomerMutationVariables } from '@/app/api/generated/types';
import { UPDATE_DWOLLA_CUSTOMER } from '@/app/api/identity';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';

/** Changes the investor's payment customer. The call rejects with a `RequestFailure`. */
export function useUpdateDwollaCustomer() {
  const { mutate, loading } = useApiMutation(UPDATE_DWOLLA_CUSTOMER);

  async function updateDwollaCustomer(call: { variables: UpdateDwollaCustomerMutationVariables }) {
    await mutate(call.variables);
  }

  return { updateDwollaCustomer, loading };
}
