import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useWhenInView } from '@/app/frame/navigation/useWhenInView';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { useFinishOnboarding } from './useFinishOnboarding';

/** From all the steps, since any of them may learn that the order stands. */
const failureNotices: string[] = [];

/**
 * The guard of the user's first order. Its answer can be lost, so the end of onboarding tells of it
 * too, and leads on from whichever step is shown.
 */
export function useFirstOrder() {
  const { hasJustFinishedOnboarding, accountsInDoubt, refetchAccounts } = useAccounts();
  const orderedCents = useInvestments().storedProductInvestment?.amountCents ?? 0;
  const finishOnboarding = useFinishOnboarding();
  const { enqueueSnackbar, removeSnackbarById } = useOverlay();
  const { submit, locked } = useSubmitGuard();

  function finish(amountCents: number) {
    failureNotices.splice(0).forEach(removeSnackbarById);
    return finishOnboarding(amountCents);
  }

  useWhenInView(hasJustFinishedOnboarding && !locked, () =>
    submit(() => Promise.resolve(orderedCents), { onSuccess: finish }),
  );

  /** Asks the backend after an order without an answer. Rejects when that fails too. */
  async function hasBeenPlaced() {
    if (!accountsInDoubt) return hasJustFinishedOnboarding;
    const user = await refetchAccounts();
    return user?.isOnboarding === false;
  }

  return {
    submit,
    locked,
    hasBeenPlaced,
    finish,
    /** Its notice goes when the order turns out to have been placed. */
    showFailure(body?: string | null) {
      failureNotices.push(enqueueSnackbar({ body }));
    },
  };
}
