import { useRef, useState } from 'react';
import { AccountsDocument, AccountsIdsDocument } from '@/app/api/generated/operations';
import type { User } from '@/app/api/records';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { failureText } from '../requests/failureText';
import { mayBeIgnored } from '../requests/mayBeIgnored';
import { RequestFailure } from '../requests/RequestFailure';
import { useApiQuery } from '../requests/useApiQuery';
import { useAuth } from '../session/useAuth';
import { accountsOfTypes, INVESTOR_ACCOUNT_TYPES, OTHER_ACCOUNT_TYPES } from './accountKinds';
import { useDoubt } from './useDoubt';

/** Loads the user and their accounts. A failure leaves the last good answer in place. */
export function useFetchAccounts() {
  const { userJwt } = useAuth();
  const [user, setUser] = useState<User | null>(null);
  const [wasOnboarding, setWasOnboarding] = useState(false);
  const [accountsError, setAccountsError] = useState<string | null>(null);
  const reloadFailure = useRef<RequestFailure>(undefined);
  const onFailure = (failure: RequestFailure) => setAccountsError(failureText(failure));

  const others = useApiQuery(AccountsIdsDocument, {
    variables: { typeNames: OTHER_ACCOUNT_TYPES },
    onFailure,
  });
  const { failed, refetch, recheck } = useApiQuery(AccountsDocument, {
    variables: { typeNames: INVESTOR_ACCOUNT_TYPES },
    onFailure(failure) {
      reloadFailure.current = failure;
      onFailure(failure);
    },
    onData({ fetchUserByClient }) {
      setUser(fetchUserByClient);
      if (fetchUserByClient?.isOnboarding) setWasOnboarding(true);
      setAccountsError(null);
    },
  });

  const doubt = useDoubt(recheck);

  async function reload() {
    if (!userJwt) return undefined;
    reloadFailure.current = undefined;
    const answer = await refetch();
    // Without a failure, the question no longer matters.
    if (!answer) throw reloadFailure.current ?? new RequestFailure('transport', { handled: true });
    return answer.fetchUserByClient ?? undefined;
  }

  const refetchAccounts = useStableCallback(() => mayBeIgnored(reload()));
  const otherAccounts = others.data?.fetchUserByClient?.myAccounts;

  return {
    user,
    hasJustFinishedOnboarding: wasOnboarding && !user?.isOnboarding,
    hasOtherAccounts: accountsOfTypes(otherAccounts, OTHER_ACCOUNT_TYPES).length > 0,
    loading: !user?.myAccounts?.length || (!others.data && !others.failed),
    accountsError,
    accountsFailed: failed,
    ...doubt,
    refetchAccounts,
    recheckAccounts: async () => (await recheck())?.fetchUserByClient ?? undefined,
    askAccounts: () => refetchAccounts().finally(() => setAccountsError(null)),
  };
}
