import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { readInstant } from '@/app/ui/format/calendarDay';
import { DateGraphGranularity, RepaymentHistoryRange } from '@/app/vocabulary';
import { LONGEST_LOOK_BACK_DAYS } from '../money-over-time/lookBack';
import { getSummaryDateData } from './getSummaryDateData';

const ALL_TIME = { label: RepaymentHistoryRange.AllTime, key: 'AllTime' } as const;

export const RANGES = [
  { label: RepaymentHistoryRange.ThisWeek, key: 'ThisWeek' },
  { label: RepaymentHistoryRange.ThisMonth, key: 'MonthToDate' },
  { label: RepaymentHistoryRange.ThisYear, key: 'YearToDate' },
  ALL_TIME,
] as const;

export type RangeKey = (typeof RANGES)[number]['key'];

export const ALL_TIME_INDEX = RANGES.indexOf(ALL_TIME);

export const rangeKeyAt = (index: number): RangeKey => (RANGES[index] ?? ALL_TIME).key;

/** An account of unknown age gets a long look-back: a short one would hide what it has earned. */
export function accountAgeDays(createdAt: string | null | undefined, today: Date) {
  const created = readInstant(createdAt);
  return created ? Math.max(0, differenceInCalendarDays(today, created)) : LONGEST_LOOK_BACK_DAYS;
}

/** The span of one bar. */
export function dynamicGranularity(days: number) {
  if (days <= 7) return DateGraphGranularity.Day;
  if (days <= 175) return DateGraphGranularity.Week;
  return days <= 750 ? DateGraphGranularity.Month : DateGraphGranularity.Year;
}

/** The variables of a query that asks for the totals of all four ranges. */
export function rangeLookBacks(createdAt: string | null | undefined, today: Date) {
  const { thisWeekDays, monthToDateDays, yearToDateDays } = getSummaryDateData(today);
  return {
    weekLookbackDays: thisWeekDays,
    mtdLookbackDays: monthToDateDays,
    ytdLookbackDays: yearToDateDays,
    allTimeLookbackDays: accountAgeDays(createdAt, today),
  };
}

/** The variables of a query that asks for the bars of all four ranges. */
export function rangeSeriesVariables(createdAt: string | null | undefined, today: Date) {
  const lookBacks = rangeLookBacks(createdAt, today);
  return {
    ...lookBacks,
    ytdGranularity: dynamicGranularity(lookBacks.ytdLookbackDays),
    allTimeGranularity: dynamicGranularity(lookBacks.allTimeLookbackDays),
  };
}
