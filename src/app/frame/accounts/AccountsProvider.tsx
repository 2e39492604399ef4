import type { PropsWithChildren } from 'react';
import { displayId } from './accountKinds';
import { useAccountDrafts } from './useAccountDrafts';
import { useAccountFields } from './useAccountFields';
import { AccountsContext } from './useAccounts';
import { useFetchAccounts } from './useFetchAccounts';
import { useLoginContact } from './useLoginContact';
import { useServiceRegistration } from './useServiceRegistration';

export function AccountsProvider({ children }: PropsWithChildren) {
  const drafts = useAccountDrafts();
  const { user, hasOtherAccounts, ...load } = useFetchAccounts();
  const fields = useAccountFields(user, drafts.selectedAccountId, hasOtherAccounts);
  useServiceRegistration(fields);
  const { ownsLoginContact } = useLoginContact(fields);

  return (
    <AccountsContext value={{ ...drafts, ...fields, ...load, ownsLoginContact, displayId }}>
      {children}
    </AccountsContext>
  );
}
