import { useStartPageAccountSummary } from '../account-data/useStartPageAccountSummary';
import { useAccounts } from '../accounts/useAccounts';
import { useOnFocus } from '../navigation/useOnFocus';
import { useRefreshPulse } from './useRefreshPulse';

/** A product's dashboard reloads on a pull, and on each return to it. */
export function useProductDashboardRefresh() {
  const { accountSecureId, refetchAccounts, setSelectedAccountId } = useAccounts();
  const { startPageAccountSummary, refetchStartPageAccountSummary } = useStartPageAccountSummary({
    accountSecureId,
  });
  const { needsRefetch, pulse } = useRefreshPulse();

  function refresh() {
    pulse();
    return Promise.allSettled([refetchAccounts(), refetchStartPageAccountSummary()]);
  }

  useOnFocus(({ isFirst }) => {
    if (isFirst || !accountSecureId) return;
    setSelectedAccountId(accountSecureId);
    void refresh();
  });

  return { needsRefetch, refresh, isBalanceKnown: startPageAccountSummary !== null };
}
