import type { DateGraphGranularity } from '../generated/schema.ts';
import { dayOf, daysAgo } from '../world/calendar.ts';

const DAYS_IN_A_STEP: Partial<Record<DateGraphGranularity, number>> = { DAY: 1, WEEK: 7 };
const DAYS_IN_A_MONTH = 30;

type Window = { lookbackDays: number; granularity: DateGraphGranularity };

/** A balance at the end of each step's day, from the window's first day to today. */
export function overTime<Figures>(
  { lookbackDays, granularity }: Window,
  at: (end: Date) => Figures,
) {
  const step = DAYS_IN_A_STEP[granularity] ?? DAYS_IN_A_MONTH;
  const steps = Math.ceil(lookbackDays / step);

  return Array.from({ length: steps + 1 }, (_, index) => {
    const end = daysAgo(Math.min((steps - index) * step, lookbackDays));
    end.setHours(23, 59, 59, 999);
    return { date: dayOf(end), ...at(end) };
  });
}
