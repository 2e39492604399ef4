import { useIsFocused } from '@react-navigation/native';
import { useAutoInvestorAccountConfiguration } from '@/app/frame/account-data/useAutoInvestorAccountConfiguration';
import { useBankAccountInfo } from '@/app/frame/account-data/useBankAccountInfo';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { useInterval } from '@/app/ui/timing/useInterval';
import { useFailedFundsTransfers } from './useFailedFundsTransfers';

const BANK_POLL_MS = 1000;

interface AccountStatusOptions {
  /** Whether to find out if automatic investing is paused. */
  watchesAutoInvesting: boolean;
}

/** Everything that may stand between the selected account and moving money, kept fresh. */
export function useAccountStatus({ watchesAutoInvesting }: AccountStatusOptions) {
  const { accountSecureId } = useAccounts();
  const { refetch: refetchBank, ...bank } = useBankAccountInfo(accountSecureId);
  const isFocused = useIsFocused();
  const { lastFailedFundsTransfer, dismiss } = useFailedFundsTransfers();
  const { autoInvestorAccountConfig, fetchAutoInvestorAccountConfig } =
    useAutoInvestorAccountConfiguration({
      accountSecureId: watchesAutoInvesting ? accountSecureId : null,
    });

  const awaitsBank = isFocused && (bank.bankAccountPending || bank.isProvisioning);
  useInterval(refetchBank, awaitsBank ? BANK_POLL_MS : null);

  // The user may be coming back from the screen that removes the obstacle.
  useOnFocus(({ isFirst }) => {
    if (isFirst && bank.loading) return;
    void refetchBank();
    void fetchAutoInvestorAccountConfig();
  });

  return {
    bank,
    failedTransfer: lastFailedFundsTransfer,
    dismissFailedTransfer: dismiss,
    isAutoInvestingPaused: Boolean(autoInvestorAccountConfig?.paused),
  };
}
