import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useWhenInView } from '@/app/frame/navigation/useWhenInView';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useFinishOnboarding } from './useFinishOnboarding';

/**
 * The guard of the user's first order. Its answer can be lost, so the end of onboarding tells of it
 * too, and leads on from whichever step is shown.
 */
export function useFirstOrder() {
  const { isOnboarding, hasJustFinishedOnboarding, askAccounts } = useAccounts();
  const { lostOrders } = useInvestments();
  // Of two that differ, nobody knows which was carried out.
  const isSure = new Set(lostOrders.map(({ amountCents }) => amountCents)).size === 1;
  const lostOrder = (isSure && lostOrders[0]) || null;
  const finish = useFinishOnboarding();
  const { submit, locked } = useSubmitGuard();

  useWhenInView(hasJustFinishedOnboarding && !locked, () =>
    submit(() => Promise.resolve(lostOrder), { onSuccess: finish }),
  );

  /**
   * Asks the backend, since an earlier order can be carried out long after its answer was lost.
   * Rejects when that fails.
   */
  async function hasBeenPlaced() {
    const user = await askAccounts();
    return hasJustFinishedOnboarding || (isOnboarding && user?.isOnboarding === false);
  }

  return { submit, locked, hasBeenPlaced, lostOrder, finish };
}
