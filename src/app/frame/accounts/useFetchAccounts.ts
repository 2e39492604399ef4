import { useEffect, useRef, useState } from 'react';
import { AccountsDocument, AccountsIdsDocument } from '@/app/api/generated/operations';
import type { User } from '@/app/api/records';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { useInterval } from '@/app/ui/timing/useInterval';
import { failureText } from '../requests/failureText';
import { mayBeIgnored } from '../requests/mayBeIgnored';
import { RequestFailure } from '../requests/RequestFailure';
import { useApiQuery } from '../requests/useApiQuery';
import { useAuth } from '../session/useAuth';
import { accountsOfTypes, INVESTOR_ACCOUNT_TYPES, OTHER_ACCOUNT_TYPES } from './accountKinds';

const SETTLE_DOUBT_MS = 5_000;

/** Loads the user and their accounts. A failure leaves the last good answer in place. */
export function useFetchAccounts() {
  const { userJwt } = useAuth();
  const { mountedQueries } = useApi();
  const [user, setUser] = useState<User | null>(null);
  const [wasOnboarding, setWasOnboarding] = useState(false);
  const [accountsError, setAccountsError] = useState<string | null>(null);
  const reloadFailure = useRef<RequestFailure>(undefined);
  const onFailure = (failure: RequestFailure) => setAccountsError(failureText(failure));

  const others = useApiQuery(AccountsIdsDocument, {
    variables: { typeNames: OTHER_ACCOUNT_TYPES },
    onFailure,
  });
  const { failed, doubt, refetch, recheck } = useApiQuery(AccountsDocument, {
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

  // They tell whether an order was carried out, and no screen's return brings them up to date.
  useInterval(recheck, doubt === 'open' ? SETTLE_DOUBT_MS : null);
  const isInDoubt = doubt !== null;
  useEffect(() => {
    if (!isInDoubt) mountedQueries.settleDoubts();
  }, [isInDoubt, mountedQueries]);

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
    accountsInDoubt: isInDoubt,
    refetchAccounts,
  };
}
