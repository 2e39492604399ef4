import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useBankConnection } from '@/app/bank-accounts/linking/useBankConnection';
import { isSettingUp } from '@/app/frame/accounts/bankAccountStatus';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useInterval } from '@/app/ui/timing/useInterval';
import { Navigation } from '@/app/vocabulary';

const POLL_MS = 2000;
const WAIT_LIMIT_MS = 60_000;

/** A bank connection that waits for a slow bank, as the next step needs one that can move money. */
export function useFirstBankConnection() {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const [awaitsBank, setAwaitsBank] = useState(false);
  const connection = useBankConnection({ onPending: () => setAwaitsBank(true) });
  const { bank, reloadBank, connecting } = connection;

  const isPending =
    isFocused &&
    !bank.canInitiateFundsTransfer &&
    (awaitsBank || isSettingUp(bank.bankAccountStatus));
  const isWaiting = isPending && awaitsBank;

  async function checkBank() {
    const linked = await reloadBank();
    if (!linked?.hasBankAccountIssue) return;
    setAwaitsBank(false);
    if (navigation.isFocused()) navigation.navigate(Navigation.BankLinkError);
  }
  useInterval(checkBank, isPending ? POLL_MS : null);

  function giveUp() {
    setAwaitsBank(false);
    navigation.navigate(Navigation.PendingBankAccount, { goBack: true });
  }
  useInterval(giveUp, isWaiting ? WAIT_LIMIT_MS : null);

  return { ...connection, connecting: connecting || isWaiting };
}
