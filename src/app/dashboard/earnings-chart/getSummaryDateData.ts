import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { startOfYear } from 'date-fns/startOfYear';

/** How many days of this week, month and year lie before today. Weeks start on Monday. */
export function getSummaryDateData(now: Date) {
  return {
    thisWeekDays: differenceInCalendarDays(now, startOfWeek(now, { weekStartsOn: 1 })),
    monthToDateDays: differenceInCalendarDays(now, startOfMonth(now)),
    yearToDateDays: differenceInCalendarDays(now, startOfYear(now)),
  };
}
