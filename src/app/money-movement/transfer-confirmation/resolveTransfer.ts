import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';

/** The record, with what it lacks taken from the schedule that it carries. */
export function resolveTransfer(record: FundsTransferParams): FundsTransferParams {
  const schedule = record.recurringTransferSchedule;
  if (!schedule) return record;

  const { source, destination } = schedule;
  return {
    ...record,
    fromAccountType: record.fromAccountType ?? source?.accountType ?? undefined,
    fromAccountDescription: record.fromAccountDescription ?? source?.descriptiveName ?? undefined,
    fromBankAccountId: record.fromBankAccountId ?? source?.id,
    toAccountType: record.toAccountType ?? destination?.accountType ?? undefined,
    toAccountDescription: record.toAccountDescription ?? destination?.descriptiveName ?? undefined,
    toBankAccountId: record.toBankAccountId ?? destination?.id,
    toAccountId: record.toAccountId ?? schedule.account?.id,
    amountCents: record.amountCents ?? schedule.amountCents ?? undefined,
    scheduleStartOn: record.scheduleStartOn ?? schedule.scheduleStartOn ?? undefined,
    interval: record.interval ?? schedule.interval ?? undefined,
    id: record.id ?? schedule.id,
  };
}
