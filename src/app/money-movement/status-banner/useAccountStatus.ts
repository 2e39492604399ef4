import { START_PAGE_ACCOUNT_SUMMARY } from '@/app/api/accounts';
import { useAutoInvestorAccountConfiguration } from '@/app/frame/account-data/useAutoInvestorAccountConfiguration';
import { useBankAccountInfo } from '@/app/frame/account-data/useBankAccountInfo';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useActiveQueries } from '@/app/frame/client/ActiveQueries';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { useRefetchOnPulse } from '@/app/frame/refresh/useRefetchOnPulse';
import { useInterval } from '@/app/ui/timing/useInterval';
import { useFailedFundsTransfers } from './useFailedFundsTransfers';

const BANK_POLL_MS = 1000;

interface AccountStatusOptions {
  needsRefetch: boolean;
  /** Whether to find out if automatic investing is paused. */
  watchesAutoInvesting: boolean;
}

/** Everything that may stand between the selected account and moving money, kept fresh. */
export function useAccountStatus({ needsRefetch, watchesAutoInvesting }: AccountStatusOptions) {
  const activeQueries = useActiveQueries();
  const { accountSecureId } = useAccounts();
  const { refetch: refetchBank, ...bank } = useBankAccountInfo(accountSecureId);
  const { refetch: refetchFailures, ...failures } = useFailedFundsTransfers();
  const { autoInvestorAccountConfig, fetchAutoInvestorAccountConfig } =
    useAutoInvestorAccountConfiguration({
      accountSecureId: watchesAutoInvesting ? accountSecureId : null,
    });

  useInterval(refetchBank, bank.bankAccountPending || bank.isProvisioning ? BANK_POLL_MS : null);

  useRefetchOnPulse(needsRefetch, () => {
    activeQueries.refetch([START_PAGE_ACCOUNT_SUMMARY]);
    void refetchFailures();
    if (bank.error) void refetchBank();
  });

  // The user may be coming back from the screen that removes the obstacle.
  useOnFocus(({ isFirst }) => {
    if (isFirst && bank.loading) return;
    void refetchBank();
    void fetchAutoInvestorAccountConfig();
  });

  return {
    bank,
    failedTransfer: failures.lastFailedFundsTransfer,
    dismissFailedTransfer: failures.dismiss,
    isAutoInvestingPaused: Boolean(autoInvestorAccountConfig?.paused),
  };
}
