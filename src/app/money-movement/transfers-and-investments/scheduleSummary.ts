import type { RecurringInvestmentSchedule, RecurringTransferSchedule } from '@/app/api/records';
import { accountName } from '@/app/ui/format/accountName';

type Schedule = RecurringTransferSchedule | RecurringInvestmentSchedule;

function summary(schedule: Schedule, descriptiveName: string, toAccountDescription: string) {
  const { id, amountCents, nextTransferOn, interval, source } = schedule;
  return {
    id,
    descriptiveName,
    fromAccountDescription: source?.descriptiveName,
    toAccountDescription,
    amountCents,
    nextTransferOn,
    interval,
  };
}

/** What a row shows of either kind of schedule. */
export type ScheduleSummary = ReturnType<typeof summary>;

export function transferSummary(schedule: RecurringTransferSchedule) {
  return summary(schedule, 'Transfer:', `To: ${accountName(schedule.account)}`);
}

export function investmentSummary(schedule: RecurringInvestmentSchedule) {
  const names = [schedule.targetSecurityDisplayName, schedule.account?.nickname];
  return summary(schedule, 'Investment:', names.filter(Boolean).join(' in '));
}
