/*
 * Combines the summary query with the wait for the accounts.
 */
import { useStartPageAccountSummary } from '@/app/frame/account-data/useStartPageAccountSummary';
import { useIsAwaitingAccounts } from '@/app/frame/refresh/useIsAwaitingAccounts';

/** An account's summary, or none when it could not be loaded. */
export function usePortfolioSummary(accountSecureId: string | null) {
  const isAwaitingAccounts = useIsAwaitingAccounts();
  const { startPageAccountSummary, loading, failed } = useStartPageAccountSummary({
    accountSecureId,
  });

  // A failure hides even a summary that was loaded earlier. A reload over a good summary does not
  // count as loading, so its figures stay.
  const summary = failed ? null : startPageAccountSummary;

  return { summary, loading: isAwaitingAccounts || (loading && !summary) };
}
