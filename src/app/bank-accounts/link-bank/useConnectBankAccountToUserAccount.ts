import { ConnectBankAccountToUserAccountDocument } from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { Navigation, strings } from '@/app/vocabulary';
import { plaidInsteadParams } from '../linking/plaidInsteadParams';
import type { BankConnection } from '../linking/useBankConnection';
import type { ExistingBank } from './existingBanks';

/** Links the selected account to a bank that another of the user's accounts has already. */
export function useConnectBankAccountToUserAccount({ connect }: BankConnection) {
  const { accountSecureId: accountId } = useAccounts();
  const navigation = useAppNavigation();
  const { mutate } = useApiMutation(ConnectBankAccountToUserAccountDocument);

  function connectBankAccountToUserAccount({ bankAccountId, notLoadedText }: ExistingBank) {
    if (!accountId) return navigation.navigate(Navigation.Error, { message: notLoadedText });

    void connect(
      () => mutate({ input: { accountId, bankAccountId: Number(bankAccountId) } }),
      plaidInsteadParams(strings.LINK_BANK_ACCOUNT.LINK_ERROR),
    );
  }

  return { connectBankAccountToUserAccount };
}
