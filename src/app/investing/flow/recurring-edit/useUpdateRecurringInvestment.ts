import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useRecurringFTLinkedInvestmentsSchedules } from '@/app/money-movement/schedules/useRecurringFTLinkedInvestmentsSchedules';
import { toWireDateTime } from '@/app/ui/format/calendarDay';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { Navigation, SnackbarType, strings } from '@/app/vocabulary';
import { useInvestmentStep } from '../useInvestmentStep';

interface ScheduleChanges {
  amountCents: number;
  nextTransferOn: string;
}

/** The schedule as it now stands, and the way to save changes to it and go on to the success screen. */
export function useUpdateRecurringInvestment() {
  const { recurringInvestment: opened, setInvestmentSource } = useInvestments();
  const { updateDraft, moveOn } = useInvestmentStep();
  const { enqueueSnackbar } = useOverlay();
  const list = useRecurringFTLinkedInvestmentsSchedules({
    navigationScreen: Navigation.RecurringInvestmentEdit,
    fetchPolicy: 'no-cache',
  });
  const { submit, busy, succeeded } = useSubmitGuard();

  function update(id: string, { amountCents, nextTransferOn }: ScheduleChanges) {
    const input = {
      id: Number(id),
      recurringTransferSchedule: { amountCents, scheduleStartOn: toWireDateTime(nextTransferOn) },
    };
    void submit(() => list.updateRecurringFtLinkedInvestmentSchedule({ input }), {
      onSuccess() {
        // The success screen's certificate shows the draft's amount.
        updateDraft({ amountCents });
        setInvestmentSource('external');
        moveOn(Navigation.InvestmentSuccess);
      },
      onFailure: ({ handled }) =>
        handled ||
        enqueueSnackbar({
          type: SnackbarType.Error,
          body: strings.INVESTMENT_FLOW.RECURRING_UPDATE_ERROR,
        }),
    });
  }

  return {
    // The row that was swiped may have come from an earlier answer.
    schedule:
      list.recurringFtLinkedInvestmentSchedules.find(({ id }) => id === opened?.id) ?? opened,
    reads: { loading: list.isFirstLoad, error: list.error, refetch: list.refetch },
    update,
    busy,
    succeeded,
  };
}
