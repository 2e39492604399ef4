import { useStartPageAccountSummary } from '@/app/frame/account-data/useStartPageAccountSummary';
import { useIsAwaitingAccounts } from '@/app/frame/refresh/useIsAwaitingAccounts';
import { useRefreshPulse } from '@/app/frame/refresh/useRefreshPulse';

/** An account's summary, with the pull that reloads it and the page's cards. */
export function usePortfolioSummary(accountSecureId: string | null) {
  const isAwaitingAccounts = useIsAwaitingAccounts();
  const { needsRefetch, pulse } = useRefreshPulse();
  const { startPageAccountSummary, loading, failed, refetchStartPageAccountSummary } =
    useStartPageAccountSummary({ accountSecureId });

  const summary = failed ? null : startPageAccountSummary;

  function refresh() {
    pulse();
    return refetchStartPageAccountSummary();
  }

  return {
    summary,
    loading: isAwaitingAccounts || (loading && !summary),
    needsRefetch,
    refresh,
  };
}
