import {
  AccountsDocument,
  type AddressInput,
  ModifyAddressDocument,
} from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import type { Navigation } from '@/app/vocabulary';

export function useModifyAddress(navigationScreen: Navigation) {
  const { userAddressId } = useAccounts();
  const { mutate, loading } = useApiMutation(ModifyAddressDocument, {
    screen: navigationScreen,
    refetchQueries: [AccountsDocument],
  });

  const modifyAddress = (address: AddressInput) =>
    mutate({ input: { address: { id: userAddressId ?? undefined, ...address } } });

  return { modifyAddress, loading };
}
