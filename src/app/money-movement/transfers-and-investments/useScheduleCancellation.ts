import { isAbandoned } from '@/app/frame/client/TransportError';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { asRequestFailure } from '@/app/frame/requests/RequestFailure';
import { useInFlight } from '@/app/frame/requests/useInFlight';
import { useLoadingVeil } from '@/app/ui/overlay/useLoadingVeil';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { strings } from '@/app/vocabulary';

const { IN_DOUBT_TITLE, IN_DOUBT } = strings.RESULTS;
const copyByKind = { transfer: strings.TRANSFERS, investment: strings.INVESTMENT_FLOW };

/** Gives a function that asks before a schedule is removed, and tells when that has failed. */
export function useScheduleCancellation() {
  const { openModal } = useOverlay();
  const [isRemoving, whileRemoving] = useInFlight();
  useStayOnScreen(isRemoving);
  useLoadingVeil(isRemoving);

  return (kind: keyof typeof copyByKind, remove: () => Promise<unknown>) => {
    const texts = copyByKind[kind];

    function showFailure(leavesDoubt: boolean) {
      openModal({
        title: leavesDoubt ? IN_DOUBT_TITLE : texts.CANCEL_FAIL_TITLE,
        message: leavesDoubt ? IN_DOUBT : texts.CANCEL_FAIL_MESSAGE,
        buttonText: texts.CANCEL_FAIL_BUTTON,
        noClose: true,
        // Only its button closes it: a stray press must not hide that the debit goes on.
        onBackdropPress: () => showFailure(leavesDoubt),
      });
    }

    function fail(thrown: unknown) {
      const { text, handled, leavesDoubt, cause } = asRequestFailure(thrown);
      console.log(`Error removing recurring ${kind} schedule:`, text);
      // The maintenance screen says nothing of the schedule.
      if (leavesDoubt ? !isAbandoned(cause) : !handled) showFailure(leavesDoubt);
    }

    // The modal ignores presses until its handler has settled, so the removal is sent once.
    openModal({
      title: texts.CANCEL_MODAL_TITLE,
      message: texts.CANCEL_MODAL_MESSAGE,
      buttonText: texts.CANCEL_MODAL_BUTTON,
      textButtonText: texts.CANCEL_MODAL_SUBBUTTON,
      onPress: () => whileRemoving(remove().catch(fail)),
    });
  };
}
