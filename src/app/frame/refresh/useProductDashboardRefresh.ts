import { useStartPageAccountSummary } from '../account-data/useStartPageAccountSummary';
import { useAccounts } from '../accounts/useAccounts';
import { useOnFocus } from '../navigation/useOnFocus';
import { useScreenReload } from '../requests/useScreenReload';

/** A product's dashboard reloads on a pull, and on each return to it. */
export function useProductDashboardRefresh() {
  const { accountSecureId, refetchAccounts, setSelectedAccountId } = useAccounts();
  const { startPageAccountSummary } = useStartPageAccountSummary({ accountSecureId });
  const reloadScreen = useScreenReload();

  const refresh = () => reloadScreen(refetchAccounts());

  useOnFocus(({ isFirst }) => {
    if (isFirst || !accountSecureId) return;
    setSelectedAccountId(accountSecureId);
    void refresh();
  });

  return { refresh, isBalanceKnown: startPageAccountSummary !== null };
}
