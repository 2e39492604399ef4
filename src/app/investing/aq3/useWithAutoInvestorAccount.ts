import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Navigation } from '@/app/vocabulary';

const NO_ACCOUNT = 'Error setting AutoInvestorAccountConfig: autoInvestorAccountId is null';

/** Runs a change with the automatic account's id. A user who has no such account gets the error screen. */
export function useWithAutoInvestorAccount(screen?: Navigation) {
  const { autoInvestorAccountId } = useAccounts();
  const { parseAndLogError } = useParseError(screen);
  const navigation = useAppNavigation();

  return (change: (accountId: string) => unknown) => {
    if (autoInvestorAccountId) change(autoInvestorAccountId);
    else navigation.navigate(Navigation.Error, { message: parseAndLogError(NO_ACCOUNT) });
  };
}
