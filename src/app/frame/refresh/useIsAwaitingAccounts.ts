import { useAccounts } from '../accounts/useAccounts';

/** A card can ask for nothing before the accounts are known, so it waits for their first load. */
export function useIsAwaitingAccounts() {
  const { user, accountsError } = useAccounts();
  return !user && !accountsError;
}
