import { useRef } from 'react';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { strings } from '@/app/vocabulary';

/** Returns true when the step shows this failure itself, under a field. */
type ExplainFailure = (failure: RequestFailure) => boolean;

/**
 * Sends a step's answer once for a press, and moves on when `send` resolves. A failure shows one
 * lasting snackbar, which the next attempt removes. The user may come back and answer again.
 */
export function useStepSubmit() {
  const { goToNextStep } = useFlow();
  const navigation = useAppNavigation();
  const { enqueueSnackbar, removeSnackbarById } = useOverlay();
  const { submit, busy } = useSubmitGuard({ repeatable: true });
  const snackbarId = useRef<string | null>(null);

  function showFailure() {
    snackbarId.current = enqueueSnackbar({
      title: strings.RESULTS.ERROR_TITLE,
      body: strings.CREATE_ACCOUNT.TRY_AGAIN_LATER,
      showSupportLink: true,
      duration: 0,
    });
  }

  function submitStep(send: () => Promise<unknown>, explainFailure?: ExplainFailure) {
    // A step that has moved on can still be pressed while it slides away.
    if (!navigation.isFocused()) return;

    function attempt() {
      if (snackbarId.current) removeSnackbarById(snackbarId.current);
      snackbarId.current = null;
      return send();
    }

    void submit(attempt, {
      onSuccess: goToNextStep,
      onFailure: (failure) => failure.handled || explainFailure?.(failure) || showFailure(),
    });
  }

  return { submitStep, busy };
}
