import { useState } from 'react';
import { AccountsDocument, AccountsIdsDocument } from '@/app/api/generated/operations';
import type { User } from '@/app/api/records';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { failureText } from '../requests/failureText';
import { mayBeIgnored } from '../requests/mayBeIgnored';
import { RequestFailure } from '../requests/RequestFailure';
import { useApiQuery } from '../requests/useApiQuery';
import { useAuth } from '../session/useAuth';
import { accountsOfTypes, INVESTOR_ACCOUNT_TYPES, OTHER_ACCOUNT_TYPES } from './accountKinds';

/** Loads the user and their accounts. A failure leaves the last good answer in place. */
export function useFetchAccounts() {
  const { userJwt } = useAuth();
  const [user, setUser] = useState<User | null>(null);
  const [accountsError, setAccountsError] = useState<string | null>(null);
  const onFailure = (failure: RequestFailure) => setAccountsError(failureText(failure));

  const others = useApiQuery(AccountsIdsDocument, {
    variables: { typeNames: OTHER_ACCOUNT_TYPES },
    onFailure,
  });
  const { failed, refetch } = useApiQuery(AccountsDocument, {
    variables: { typeNames: INVESTOR_ACCOUNT_TYPES },
    onFailure,
    onData({ fetchUserByClient }) {
      setUser(fetchUserByClient);
      setAccountsError(null);
    },
  });

  async function reload() {
    if (!userJwt) return undefined;
    const answer = await refetch();
    if (!answer) throw new RequestFailure('transport');
    return answer.fetchUserByClient?.myAccounts ?? undefined;
  }

  const refetchAccounts = useStableCallback(() => mayBeIgnored(reload()));
  const otherAccounts = others.data?.fetchUserByClient?.myAccounts;

  return {
    user,
    hasOtherAccounts: accountsOfTypes(otherAccounts, OTHER_ACCOUNT_TYPES).length > 0,
    loading: !user?.myAccounts?.length || others.loading,
    accountsError,
    accountsFailed: failed,
    refetchAccounts,
  };
}
