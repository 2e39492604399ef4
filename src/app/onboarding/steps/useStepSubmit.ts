import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useScreenSnackbar } from '@/app/ui/overlay/useScreenSnackbar';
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
  const showSnackbar = useScreenSnackbar();
  const { submit, busy } = useSubmitGuard({ repeatable });

  const showFailure = () =>
    showSnackbar({
      title: strings.RESULTS.ERROR_TITLE,
      body: strings.CREATE_ACCOUNT.TRY_AGAIN_LATER,
      showSupportLink: true,
      duration: 0,
    });

  function submitStep(send: () => Promise<unknown>, explainFailure?: ExplainFailure) {
    if (hasMovedOn()) return;

    void submit(send, {
      onSuccess: moveOn,
      onFailure: (failure) => failure.handled || explainFailure?.(failure) || showFailure(),
    });
  }

  return { submitStep, busy };
}
