import { useEffect, useRef } from 'react';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { strings } from '@/app/vocabulary';
import { useNextStep } from './useNextStep';

/** Returns true when the step shows this failure itself, under a field. */
type ExplainFailure = (failure: RequestFailure) => boolean;

/**
 * Sends a step's answer once for a press, and moves on when `send` resolves. A failure shows one
 * lasting snackbar. Unless `repeatable` is false, the user may come back and answer again.
 */
export function useStepSubmit({ repeatable = true } = {}) {
  const { moveOn, hasMovedOn } = useNextStep();
  const { enqueueSnackbar, removeSnackbarById } = useOverlay();
  const { submit, busy } = useSubmitGuard({ repeatable });
  const noticeId = useRef('');

  // The lasting snackbar would follow whoever leaves the step.
  useEffect(() => () => removeSnackbarById(noticeId.current), [removeSnackbarById]);

  function showFailure() {
    noticeId.current = enqueueSnackbar({
      title: strings.RESULTS.ERROR_TITLE,
      body: strings.CREATE_ACCOUNT.TRY_AGAIN_LATER,
      showSupportLink: true,
      duration: 0,
    });
  }

  function submitStep(send: () => Promise<unknown>, explainFailure?: ExplainFailure) {
    if (hasMovedOn()) return;

    void submit(send, {
      onSuccess: moveOn,
      onFailure: (failure) => failure.handled || explainFailure?.(failure) || showFailure(),
    });
  }

  return { submitStep, busy };
}
