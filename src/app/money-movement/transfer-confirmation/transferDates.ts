import { addBusinessDays } from 'date-fns/addBusinessDays';
import { format } from 'date-fns/format';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { RecurringTransferScheduleInterval } from '@/app/vocabulary';

const WEEKDAYS_TO_POST = 5;
const SCHEDULES_RUN_AT_UTC_HOUR = 15;

/** When a one-time transfer should post. Holidays are not counted out. */
export function getEstimatedDate({ isInternalTransfer }: FundsTransferParams, now: Date) {
  return format(isInternalTransfer ? now : addBusinessDays(now, WEEKDAYS_TO_POST), 'MMMM d, yyyy');
}

function nextFirstOrFifteenth(now: Date) {
  const runOn = (day: number, monthsAhead = 0) =>
    new Date(
      Date.UTC(now.getFullYear(), now.getMonth() + monthsAhead, day, SCHEDULES_RUN_AT_UTC_HOUR),
    );
  const next = [runOn(1), runOn(15)].find((run) => now <= run) ?? runOn(1, 1);
  return next.toISOString();
}

/** The day of a schedule's next transfer, or "" when it has none. */
export function nextTransferOn({ interval, scheduleStartOn }: FundsTransferParams, now: Date) {
  const day =
    interval === RecurringTransferScheduleInterval.FirstAndFifteenth
      ? nextFirstOrFifteenth(now)
      : scheduleStartOn;
  return formatCalendarDay(day, 'M/d/yy') ?? '';
}
