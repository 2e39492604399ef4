import { RecurringTransferScheduleInterval } from '@/app/vocabulary';

const LABELS: Partial<Record<string, string>> = {
  [RecurringTransferScheduleInterval.Weekly]: 'Weekly',
  [RecurringTransferScheduleInterval.Biweekly]: 'Bi-Weekly',
  [RecurringTransferScheduleInterval.Monthly]: 'Monthly',
  [RecurringTransferScheduleInterval.FirstAndFifteenth]: 'On the 1st and 15th',
};

/** How often a schedule runs. Empty for anything that does not recur. */
export function intervalText(interval: string | null | undefined) {
  return LABELS[interval ?? ''] ?? '';
}
