import type { RecurringInvestmentSchedule, RecurringTransferSchedule } from '@/app/api/records';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { failureText } from '@/app/frame/requests/failureText';
import { AffiliateEventName, Navigation, TransferActivityType } from '@/app/vocabulary';
import { useRecurringFTLinkedInvestmentsSchedules } from '../schedules/useRecurringFTLinkedInvestmentsSchedules';
import { useRecurringTransferSchedules } from '../schedules/useRecurringTransferSchedules';
import { investmentSummary, transferSummary } from './scheduleSummary';
import { useScheduleCancellation } from './useScheduleCancellation';

/** Everything that recurs, transfers first, each with what its two swipe actions do. */
export function useRecurringRows() {
  const navigation = useAppNavigation();
  const { setStoredFundsTransfer } = useAccounts();
  const { setRecurringInvestment } = useInvestments();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const askToCancel = useScheduleCancellation();
  const transfers = useRecurringTransferSchedules();
  const investments = useRecurringFTLinkedInvestmentsSchedules({
    navigationScreen: Navigation.TransfersAndInvestments,
  });

  const transferRow = (schedule: RecurringTransferSchedule, index: number) => ({
    testID: `recurringInvestment${index}`,
    schedule: transferSummary(schedule),
    onCancel: () =>
      askToCancel('transfer', () =>
        transfers.removeRecurringTransferSchedule({
          variables: { input: { id: Number(schedule.id) } },
        }),
      ),
    onEdit() {
      setStoredFundsTransfer(null);
      navigation.navigate(Navigation.MoveFunds, {
        transferActivityType: TransferActivityType.EditRecurring,
        initialAmountCents: schedule.amountCents ?? undefined,
        fundsTransferParams: { recurringTransferSchedule: schedule },
      });
    },
  });

  const investmentRow = (schedule: RecurringInvestmentSchedule, index: number) => ({
    testID: `recurringInvestmentSchedule${index}`,
    schedule: investmentSummary(schedule),
    onCancel: () =>
      askToCancel('investment', async () => {
        await investments.removeRecurringFtLinkedInvestmentSchedule({
          input: { id: Number(schedule.id) },
        });
        void sendAffiliateEvent(AffiliateEventName.RecurringInvestmentCancelled);
      }),
    onEdit() {
      setRecurringInvestment(schedule);
      navigation.navigate(Navigation.RecurringInvestmentEdit);
    },
  });

  return {
    rows: [
      ...transfers.recurringTransferSchedules.map(transferRow),
      ...investments.recurringFtLinkedInvestmentSchedules.map(investmentRow),
    ],
    isFirstLoad: transfers.isFirstLoad,
    isComplete: transfers.isKnown && investments.isKnown,
    error: failureText(transfers.error ?? investments.error),
    refetchSchedules: () =>
      Promise.all([transfers.refetch(), investments.error && investments.refetch()]),
  };
}
