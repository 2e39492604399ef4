import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { readCalendarDay, toDayText, toWireDateTime } from '@/app/ui/format/calendarDay';
import { RecurringTransferScheduleInterval } from '@/app/vocabulary';

const LATEST_START_IN_DAYS = 60;
const DAYS_IN_SHORTEST_MONTH = 28;

export function isRecurring(
  interval: string | null | undefined,
): interval is RecurringTransferScheduleInterval {
  return Object.values(RecurringTransferScheduleInterval).some((value) => value === interval);
}

/** Whether the user picks the first day. A schedule on the 1st and 15th has its days already. */
export function hasStartDay(interval: string | null | undefined) {
  return isRecurring(interval) && interval !== RecurringTransferScheduleInterval.FirstAndFifteenth;
}

/** The days on which a schedule may start, counted from today. */
export function startDayRange(earliestInDays: number, now: Date) {
  return { startDate: addDays(now, earliestInDays), endDate: addDays(now, LATEST_START_IN_DAYS) };
}

/** The wanted day while a new schedule may still start on it, and otherwise tomorrow. */
export function newStartDay(wanted: string | undefined, now: Date) {
  const day = toDayText(wanted) ?? '';
  const { startDate, endDate } = startDayRange(0, now);
  const isOffered = day >= (toDayText(startDate) ?? '') && day <= (toDayText(endDate) ?? '');

  return toWireDateTime(isOffered ? day : startDayRange(1, now).startDate);
}

/** The day, or tomorrow if it has passed. */
export function upcomingDay(day: string | Date | undefined, now: Date) {
  const wanted = readCalendarDay(day);
  return toWireDateTime(wanted && wanted < startOfDay(now) ? addDays(now, 1) : wanted);
}

export function isMissingFromShortMonths(day: string | Date | null | undefined) {
  return (readCalendarDay(day)?.getDate() ?? 0) > DAYS_IN_SHORTEST_MONTH;
}
