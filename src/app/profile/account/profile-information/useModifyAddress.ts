import type { AddressInput } from '@/app/api/generated/types';
import { MODIFY_ADDRESS } from '@/app/api/profile';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import type { Navigation } from '@/app/vocabulary';

export function useModifyAddress(navigationScreen: Navigation) {
  const { userAddressId } = useAccounts();
  const { mutate, loading } = useApiMutation(MODIFY_ADDRESS, { screen: navigationScreen });

  const modifyAddress = (address: AddressInput) =>
    mutate({ input: { address: { id: userAddressId ?? undefined, ...address } } });

  return { modifyAddress, loading };
}
