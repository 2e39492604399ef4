import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { DateGraphGranularity } from '@/app/vocabulary';

export const LONGEST_LOOK_BACK_DAYS = 2000;

/** How far back the "All" range reaches: to the day on which the user joined. */
export function lookBackDays(createdAt: Date | null, today: Date) {
  const days = differenceInCalendarDays(today, createdAt ?? today);
  return Math.min(Math.max(days, 1), LONGEST_LOOK_BACK_DAYS);
}

/** The variables of the "All" range, whose step keeps it to about a hundred points. */
export function allTimeRange(allTimeLookbackDays: number) {
  return { allTimeLookbackDays, allTimeGranularity: granularityFor(allTimeLookbackDays) };
}

function granularityFor(days: number) {
  if (days <= 100) return DateGraphGranularity.Day;
  return days <= 700 ? DateGraphGranularity.Week : DateGraphGranularity.Month;
}
