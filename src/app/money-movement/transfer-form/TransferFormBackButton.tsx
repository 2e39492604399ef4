import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { BackButton } from '@/app/ui/header/BackButton';
import { AccountTypeName } from '@/app/vocabulary';

/** Goes back, and drops an abandoned move of the Marlow balance so that it prefills no other form. */
export function TransferFormBackButton() {
  const { storedFundsTransfer, setStoredFundsTransfer } = useAccounts();

  function dropMarlowMove() {
    if (storedFundsTransfer?.fromAccountType === AccountTypeName.InvestorZaziv) {
      setStoredFundsTransfer(null);
    }
  }

  return <BackButton onPress={dropMarlowMove} />;
}
