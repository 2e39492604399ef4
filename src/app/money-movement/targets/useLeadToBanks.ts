import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Navigation } from '@/app/vocabulary';

/** Gives a function that opens the page on which banks are linked and explained. */
export function useLeadToBanks() {
  const { setStoredFundsTransfer } = useAccounts();
  const navigation = useAppNavigation();

  /** The deposit awaits the user in the next form, in place of any earlier transfer. */
  return (deposit: { amountCents: number } | null) => {
    setStoredFundsTransfer(deposit);
    navigation.navigate(Navigation.ManageBankAccounts);
  };
}
