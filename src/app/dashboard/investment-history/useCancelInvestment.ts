import { useState } from 'react';
import {
  AccountsDocument,
  CancelInvestmentDocument,
  DailyInvestmentGroupCollectionDocument,
  MultiAccountInvestorActivitySummaryDocument,
} from '@/app/api/generated/operations';
import type { Investment } from '@/app/api/records';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { SnackbarType, strings } from '@/app/vocabulary';

const copy = strings.INVESTMENTS;

// The money goes back to cash, which the portfolio above or under the list must show.
const CHANGED = [
  DailyInvestmentGroupCollectionDocument,
  MultiAccountInvestorActivitySummaryDocument,
  AccountsDocument,
];

/** Cancels one investment at a time, once the user has confirmed it. */
export function useCancelInvestment() {
  const { openModal, enqueueSnackbar } = useOverlay();
  const { mutate } = useApiMutation(CancelInvestmentDocument, {
    refetchQueries: CHANGED,
  });
  const { submit, busy } = useSubmitGuard({ repeatable: true, isOrder: true });
  useStayOnScreen(busy);
  // The page still offers a cancelled investment until it has reloaded.
  const [cancelledIds, setCancelledIds] = useState<string[]>([]);

  const cancelInvestment = (id: string) =>
    submit(() => mutate({ input: { id } }), {
      onSuccess() {
        setCancelledIds((ids) => [...ids, id]);
        enqueueSnackbar({ type: SnackbarType.Success, body: 'Investment cancelled' });
      },
      onFailure: ({ handled }) => handled || enqueueSnackbar({ body: 'Error. Try again' }),
    });

  return {
    isCancelling: busy,
    canCancel: ({ id, cancellable }: Investment) =>
      Boolean(cancellable) && !cancelledIds.includes(id),
    askToCancel: ({ id }: Investment) =>
      openModal({
        title: copy.MODAL_TITLE,
        message: copy.MODAL_MESSAGE,
        buttonText: copy.MODAL_CANCEL,
        textButtonText: copy.MODAL_KEEP,
        onPress: () => cancelInvestment(id),
      }),
  };
}
