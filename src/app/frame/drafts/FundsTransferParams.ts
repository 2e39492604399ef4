import type { RecurringTransferSchedule } from '@/app/api/records';
import type { RecurringTransferScheduleInterval, TransferActivityType } from '@/app/vocabulary';

/** A money movement on its way from the form to the confirmation. Writers set only what they know. */
export interface FundsTransferParams {
  /** Absent means a one-time transfer. */
  transferActivityType?: TransferActivityType;
  amountCents?: number;
  fromAccountDescription?: string;
  toAccountDescription?: string;
  fromBankAccountId?: string;
  toBankAccountId?: string;
  /** "external" for a linked bank account, otherwise an `AccountTypeName`. */
  fromAccountType?: string;
  toAccountType?: string;
  fromAccountId?: string;
  toAccountId?: string;
  /** The source is not a linked bank account. */
  isWithdraw?: boolean;
  /** Neither side is a linked bank account. */
  isInternalTransfer?: boolean;
  interval?: RecurringTransferScheduleInterval;
  /** The first date of a new schedule or the next date of an edited one, in ISO 8601. */
  scheduleStartOn?: string;
  /** The schedule being edited or cancelled. */
  id?: string;
  /** Only in route params. It fills in the fields above that are absent. */
  recurringTransferSchedule?: RecurringTransferSchedule;
}
