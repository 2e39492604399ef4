import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { AccountTypeName, strings, TransferActivityType } from '@/app/vocabulary';

const { TRANSFERS } = strings;

/** What the success screen says of this transfer. With none, it shows its own text. */
export function successMessage(transfer: FundsTransferParams) {
  const { transferActivityType: kind, toAccountType } = transfer;
  const isIntoAutoAccount = toAccountType === AccountTypeName.InvestorAuto;

  if (transfer.isInternalTransfer) {
    return isIntoAutoAccount
      ? TRANSFERS.SUCCESS_AQ3_ACCOUNT_TRANSFER_INTERNAL
      : TRANSFERS.SUCCESS_AQ2_ACCOUNT_TRANSFER_INTERNAL;
  }
  if (kind === TransferActivityType.ScheduleRecurringTransfer) {
    return TRANSFERS.SUCCESS_SCHEDULE_RECURRING;
  }
  if (kind === TransferActivityType.EditRecurring) return TRANSFERS.SUCCESS_EDIT_RECURRING;
  if (transfer.isWithdraw) return TRANSFERS.SUCCESS_WITHDRAW;
  if (isIntoAutoAccount) return TRANSFERS.SUCCESS_AQ3_ACCOUNT_TRANSFER_EXTERNAL;
  return toAccountType === AccountTypeName.Investor
    ? TRANSFERS.SUCCESS_AQ2_ACCOUNT_TRANSFER_EXTERNAL
    : undefined;
}
