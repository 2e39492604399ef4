import { useEffect } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';

/** With one account there is no picker, so that account is selected for the user. */
export function useSoleAccountSelection() {
  const { accounts, selectedAccountId, setSelectedAccountId } = useAccounts();
  const soleAccountId = accounts.length === 1 ? accounts[0]?.id : undefined;

  useEffect(() => {
    if (soleAccountId && soleAccountId !== selectedAccountId) setSelectedAccountId(soleAccountId);
  }, [soleAccountId, selectedAccountId, setSelectedAccountId]);
}
