import {
  UpdateDwollaCustomerDocument,
  type UpdateDwollaCustomerMutationVariables,
} from '@/app/api/generated/operations';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';

/** Changes the investor's payment customer. The call rejects with a `RequestFailure`. */
export function useUpdateDwollaCustomer() {
  const { mutate, loading } = useApiMutation(UpdateDwollaCustomerDocument);

  async function updateDwollaCustomer(call: { variables: UpdateDwollaCustomerMutationVariables }) {
    await mutate(call.variables);
  }

  return { updateDwollaCustomer, loading };
}
