import { createContext, use } from 'react';
import type { User } from '@/app/api/records';
import type { displayId } from './accountKinds';
import type { useAccountDrafts } from './useAccountDrafts';
import type { AccountFields } from './useAccountFields';
import type { useDoubt } from './useDoubt';

interface AccountsContextValue
  extends AccountFields, ReturnType<typeof useAccountDrafts>, ReturnType<typeof useDoubt> {
  displayId: typeof displayId;
  /** The saved log-in contact, and with it the phone's biometric key, is this user's. */
  ownsLoginContact: boolean;
  /** True for as long as there is no account to show, after a failure too: see `accountsError`. */
  loading: boolean;
  accountsError: string | null;
  /** The last load failed, also when the maintenance screen tells of it and `accountsError` does not. */
  accountsFailed: boolean;
  /** The user's first order has been placed since they signed in. */
  hasJustFinishedOnboarding: boolean;
  /** Resolves with the fresh user, or with none once signed out. Rejects when the request fails. */
  refetchAccounts: () => Promise<User | undefined>;
  /** The same, but no banner tells of a failure: the caller does, or can go on without an answer. */
  askAccounts: () => Promise<User | undefined>;
  /** The same without a word: a failure changes nothing that is shown, and resolves with no user. */
  recheckAccounts: () => Promise<User | undefined>;
}

export const AccountsContext = createContext<AccountsContextValue | null>(null);

export function useAccounts() {
  const accounts = use(AccountsContext);
  if (!accounts) throw new Error('useAccounts must be used within an AccountsProvider');
  return accounts;
}
