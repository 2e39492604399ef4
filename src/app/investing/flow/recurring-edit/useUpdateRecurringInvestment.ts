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

/** Saves the changes to a schedule, and goes on to the success screen. */
export function useUpdateRecurringInvestment() {
  const { setInvestmentSource } = useInvestments();
  const { updateDraft, moveOn } = useInvestmentStep();
  const { enqueueSnackbar } = useOverlay();
  const { updateRecurringFtLinkedInvestmentSchedule } = useRecurringFTLinkedInvestmentsSchedules({
    navigationScreen: Navigation.RecurringInvestmentEdit,
  });
  const { submit, busy, succeeded } = useSubmitGuard();

  function update(id: string, { amountCents, nextTransferOn }: ScheduleChanges) {
    const input = {
      id: Number(id),
      recurringTransferSchedule: { amountCents, scheduleStartOn: toWireDateTime(nextTransferOn) },
    };
    void submit(() => updateRecurringFtLinkedInvestmentSchedule({ input }), {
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

  return { update, busy, succeeded };
}
