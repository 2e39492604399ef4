import { useEffect, useEffectEvent, useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Navigation } from '@/app/vocabulary';
import type { BankConnection } from '../linking/useBankConnection';
import { useConnectAchWithPlaid } from './useConnectAchWithPlaid';
import { useLinkToken } from './useLinkToken';

/**
 * The props of a `PlaidButton` that links the chosen bank to the selected account.
 *
 *     const connection = useBankConnection();
 *     <PlaidButton {...usePlaidConnection(connection)} />
 */
export function usePlaidConnection({ bank, connect }: BankConnection) {
  const { accountSecureId } = useAccounts();
  const navigation = useAppNavigation();
  const { linkToken, loading, error } = useLinkToken();
  const { connectAchWithPlaid } = useConnectAchWithPlaid();
  const [publicToken, setPublicToken] = useState<string | null>(null);
  const [plaidAccountId, setPlaidAccountId] = useState<string | null>(null);

  const connectChosenBank = useEffectEvent(() => {
    if (!publicToken || !plaidAccountId || !accountSecureId) return;
    const input = { publicToken, plaidAccountId, accountSecureId };
    void connect(() => connectAchWithPlaid({ variables: { input } })).then(() => {
      setPublicToken(null);
      setPlaidAccountId(null);
    });
  });

  // A result waits here until the account has a trustline for the bank to join. When that could
  // not be read, the backend judges, which spares the user a second log-in at the bank.
  const isChosen = Boolean(publicToken && plaidAccountId);
  const canConnect = isChosen && Boolean(bank.achTrustlineId || bank.error);
  useEffect(() => {
    if (canConnect) connectChosenBank();
  }, [canConnect]);

  return {
    linkToken,
    busy: isChosen ? !canConnect : loading && !error,
    setPublicToken,
    setPlaidAccountId,
    setError: (message: string) => navigation.navigate(Navigation.Error, { message }),
  };
}
