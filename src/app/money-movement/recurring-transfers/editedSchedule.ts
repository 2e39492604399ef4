import type { RecurringTransfersParams } from '@/app/frame/navigation/params/moneyMovement';
import { TransferActivityType } from '@/app/vocabulary';

/** The schedule that a form was opened to edit, if it was. */
export function editedSchedule(params: RecurringTransfersParams) {
  return params.transferActivityType === TransferActivityType.EditRecurring
    ? params.fundsTransferParams?.recurringTransferSchedule
    : undefined;
}
