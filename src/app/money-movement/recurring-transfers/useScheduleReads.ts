import { useBankAccountInfo } from '@/app/frame/account-data/useBankAccountInfo';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { RecurringTransfersParams } from '@/app/frame/navigation/params/moneyMovement';
import { TransferActivityType } from '@/app/vocabulary';
import { useRecurringTransferSchedules } from '../schedules/useRecurringTransferSchedules';
import { allReads } from '../transfer-form/formReads';

/** What a schedule's form checks against, and the schedule that it was opened to edit, if it was. */
export function useScheduleReads(params: RecurringTransfersParams) {
  const bank = useBankAccountInfo(useAccounts().accountSecureId);
  const list = useRecurringTransferSchedules({ fetchPolicy: 'no-cache' });
  const schedules = list.recurringTransferSchedules;

  const opened =
    params.transferActivityType === TransferActivityType.EditRecurring
      ? params.fundsTransferParams?.recurringTransferSchedule
      : undefined;

  return {
    ...allReads(
      { ...bank, loading: bank.loading && !bank.account },
      { ...list, loading: list.isFirstLoad },
    ),
    /** The selected account's, which need not be the account that the schedule pays into. */
    bank,
    schedules,
    // The row that was swiped may have been on the screen since before the schedule last ran.
    schedule: opened && (schedules.find(({ id }) => id === opened.id) ?? opened),
  };
}

export type ScheduleReads = ReturnType<typeof useScheduleReads>;
