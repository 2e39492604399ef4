import type { Account } from '@/app/api/records';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { Notification } from '@/app/ui/banners/Notification';
import { AccountTypeName, type Navigation } from '@/app/vocabulary';
import { FailedTransferNotice } from './FailedTransferNotice';
import { PausedInvestingAlert } from './PausedInvestingAlert';
import { pressingNotice } from './pressingNotice';
import { useAccountStatus } from './useAccountStatus';
import { useStatusNotices } from './useStatusNotices';

interface UserStatusNotificationProps {
  /** The screen that shows the banner. */
  screen?: Navigation;
  showAutoInvestorAlert?: boolean;
  /** Whose type decides that alert: the selected account's, unless given. */
  account?: Pick<Account, 'type'> | null;
  /** The screen's own error, which comes before everything else. */
  customError?: { message?: string | null; setCustomError: (message: null) => void };
}

/** The one most pressing thing that keeps the user from moving or investing money, if any. */
export function UserStatusNotification({
  screen,
  showAutoInvestorAlert = true,
  account,
  customError,
}: UserStatusNotificationProps) {
  const { account: selectedAccount, accountsError } = useAccounts();
  const isAutomatic = (account ?? selectedAccount)?.type === AccountTypeName.InvestorAuto;
  const { bank, failedTransfer, dismissFailedTransfer, isAutoInvestingPaused } = useAccountStatus({
    watchesAutoInvesting: showAutoInvestorAlert && isAutomatic,
  });
  const notices = useStatusNotices(Boolean(bank.isFirstFundsTransfer));
  const notice = pressingNotice(bank, screen);

  if (customError?.message) {
    const { message, setCustomError } = customError;
    return <Notification message={message} onPress={() => setCustomError(null)} />;
  }
  if (accountsError) return <Notification message={accountsError} />;
  if (notice) return <Notification unmask {...notices[notice]} />;
  if (failedTransfer) {
    return <FailedTransferNotice transfer={failedTransfer} onDismiss={dismissFailedTransfer} />;
  }
  if (bank.hasBankAccountIssue) return <Notification unmask {...notices.bankIssue} />;
  return isAutoInvestingPaused ? <PausedInvestingAlert /> : null;
}
