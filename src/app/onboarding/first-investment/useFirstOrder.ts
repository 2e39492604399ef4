import { useRef } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useWhenInView } from '@/app/frame/navigation/useWhenInView';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { useFinishOnboarding } from './useFinishOnboarding';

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
  const failureNotice = useRef('');

  function finish(amountCents: number) {
    removeSnackbarById(failureNotice.current);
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
    /** The notice goes when the order turns out to have been placed. */
    showFailure({ handled }: RequestFailure, body?: string | null) {
      if (!handled) failureNotice.current = enqueueSnackbar({ body });
    },
  };
}
