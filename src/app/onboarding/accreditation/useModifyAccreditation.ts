import { ModifyAccreditationDocument } from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useFailures } from '@/app/frame/requests/useFailures';

/** The call rejects with a `RequestFailure`. */
export function useModifyAccreditation() {
  const { userId } = useAccounts();
  const { mutate, loading } = useApiMutation(ModifyAccreditationDocument);
  const failures = useFailures({});

  async function modifyAccreditation({ isAccredited }: { isAccredited: boolean }) {
    if (!userId) throw failures.generic('other', new Error('User ID is required'));
    return mutate({ input: { id: userId, accredited: isAccredited } });
  }

  return { modifyAccreditation, loading };
}
