import { useRef, useState } from 'react';
import { isAbandoned } from '@/app/frame/client/TransportError';
import { useHoldInterruptions } from '@/app/frame/navigation/interruptions';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { useScreenSnackbar } from '@/app/ui/overlay/useScreenSnackbar';
import { strings } from '@/app/vocabulary';
import { ignoreTapsInPlace } from '@/platform/double-tap';
import { errorReporter } from '@/platform/error-reporting';
import { asRequestFailure, RequestFailure } from './RequestFailure';

interface Outcomes<Result> {
  /** Whatever follows a success. A failure in here is reported, and never arms the guard again. */
  onSuccess?: (result: Result) => unknown;
  /** The guard is armed again once this has run. */
  onFailure?: (failure: RequestFailure) => unknown;
}

const IN_DOUBT = {
  title: strings.RESULTS.IN_DOUBT_TITLE,
  body: strings.RESULTS.IN_DOUBT,
  showSupportLink: true,
  duration: 0,
};
/** Whoever has pressed on while they waited would order again before they have seen the notice. */
const TIME_TO_SEE_MS = 2000;

/** Runs `send` and its outcome. Resolves with whether it succeeded, and never rejects. */
async function attempt<Result>(send: () => Promise<Result>, outcomes: Outcomes<Result>) {
  let succeeded = false;
  try {
    let result: Result;
    try {
      result = await send();
    } catch (thrown) {
      if (!(thrown instanceof RequestFailure)) errorReporter.error(thrown);
      const failure = asRequestFailure(thrown);
      // Whoever has signed out waits for nothing, and the order may have been carried out.
      if (!isAbandoned(failure.cause)) await outcomes.onFailure?.(failure);
      return false;
    }
    succeeded = true;
    await outcomes.onSuccess?.(result);
  } catch (thrown) {
    errorReporter.error(thrown);
  }
  return succeeded;
}

/**
 * One order for one intent. `submit` ignores every call from the first one on, even within the same
 * frame, until `send` rejects. After a success it stays shut for as long as the screen lives. Each
 * try takes earlier notices away, so that its own outcome shows at once.
 *
 *     const { submit, busy, locked } = useSubmitGuard();
 *
 *     const confirm = () =>
 *       submit(() => createTransfer(draft), {
 *         onSuccess: ({ transactionNumber }) => showReceipt(transactionNumber),
 *         onFailure: ({ text, handled }) => handled || enqueueSnackbar({ body: text }),
 *       });
 *
 *     <AppButton loading={busy} disabled={locked} onPress={() => void confirm()} />
 *
 * `send` holds the request and nothing after it, and must reject when the request fails. For what
 * may rightly be done again (Save, Resend, a log-in that leads to MFA), pass `{ repeatable: true }`.
 *
 * An order whose answer is lost may have gone through, and whoever is told to try again pays twice.
 * With `{ isOrder: true }` the guard tells of that itself, in place of `onFailure`.
 */
export function useSubmitGuard({ repeatable = false, isOrder = false } = {}) {
  const { removeSnackbars } = useOverlay();
  const showSnackbar = useScreenSnackbar();
  const isShut = useRef(false);
  const [state, setState] = useState<'idle' | 'busy' | 'succeeded'>('idle');
  // A link would take the screen away, and with it the outcome and whatever step is left.
  useHoldInterruptions(state === 'busy');

  function tellOfDoubt() {
    showSnackbar(IN_DOUBT);
    ignoreTapsInPlace(TIME_TO_SEE_MS);
    // A slow phone takes a while to draw it.
    requestAnimationFrame(() => ignoreTapsInPlace(TIME_TO_SEE_MS));
  }

  const submit = useStableCallback(
    async <Result>(send: () => Promise<Result>, outcomes: Outcomes<Result> = {}) => {
      if (isShut.current) return;
      isShut.current = true;
      setState('busy');
      removeSnackbars();

      const succeeded = await attempt(send, {
        ...outcomes,
        onFailure: (failure) =>
          isOrder && failure.leavesDoubt ? tellOfDoubt() : outcomes.onFailure?.(failure),
      });
      isShut.current = succeeded && !repeatable;
      setState(succeeded ? 'succeeded' : 'idle');
    },
  );

  return {
    submit,
    /** From the press until the outcome has run. */
    busy: state === 'busy',
    succeeded: state === 'succeeded',
    /** Whether a press would be ignored. */
    locked: state === 'busy' || (state === 'succeeded' && !repeatable),
  };
}
