import { ModifyAddressForOnboardingUserDocument } from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import type { Navigation } from '@/app/vocabulary';

interface Location {
  zipcode: string;
  countryIsoCode: string;
}

/** Changes the user's address and the payment customer's. The call fails unless both change. */
export function useModifyAddressForOnboardingUser(options: { navigationScreen: Navigation }) {
  const { userAddressId, customerAddressId, refetchAccounts } = useAccounts();
  const { mutate, loading } = useApiMutation(ModifyAddressForOnboardingUserDocument, {
    screen: options.navigationScreen,
  });

  async function modifyAddressForOnboardingUser({ address }: { address: Location }) {
    await mutate({
      userInput: { address: { id: userAddressId, ...address } },
      customerInput: { address: { id: customerAddressId, ...address } },
    });
    // Identity verification starts from the address that the accounts show.
    void refetchAccounts();
  }

  return { modifyAddressForOnboardingUser, loading };
}
