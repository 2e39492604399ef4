import { useMarlowAccount } from '@/app/frame/account-data/useMarlowAccount';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { ExistingBankOptionIcon } from '@/app/ui/icons/ExistingBankOptionIcon';
import { MicroDepositOptionIcon } from '@/app/ui/icons/MicroDepositOptionIcon';
import { Navigation, strings } from '@/app/vocabulary';
import { SelectionOption } from '../linking/SelectionOption';
import type { BankConnection } from '../linking/useBankConnection';
import { PlaidButton } from '../plaid/PlaidButton';
import { usePlaidConnection } from '../plaid/usePlaidConnection';
import { existingBanks } from './existingBanks';
import { useConnectBankAccountToUserAccount } from './useConnectBankAccountToUserAccount';

const { LINK_BANK_ACCOUNT } = strings;

/** Every way in which the selected account can get a bank. */
export function BankLinkOptions({ connection }: { connection: BankConnection }) {
  const accounts = useAccounts();
  const navigation = useAppNavigation();
  const { marlowBankAccount, marlowBankAccountLoading } = useMarlowAccount();
  const { connectBankAccountToUserAccount } = useConnectBankAccountToUserAccount(connection);
  const plaid = usePlaidConnection(connection);

  return (
    <>
      {existingBanks(accounts, marlowBankAccount?.id).map((bank) => (
        <SelectionOption
          key={bank.testID}
          testID={bank.testID}
          label={LINK_BANK_ACCOUNT.LINK_EXISTING}
          detail={bank.detail}
          icon={<ExistingBankOptionIcon />}
          onPress={() => connectBankAccountToUserAccount(bank)}
        />
      ))}
      <PlaidButton testID="plaidButton" {...plaid} />
      <SelectionOption
        testID="microDepositButton"
        label={LINK_BANK_ACCOUNT.ADD_WITH_MICRODEPOSIT}
        detail={LINK_BANK_ACCOUNT.MICRODEPOSIT_DURATION}
        icon={<MicroDepositOptionIcon />}
        loading={marlowBankAccountLoading}
        onPress={() => navigation.navigate(Navigation.LinkMicroDeposit)}
      />
    </>
  );
}
