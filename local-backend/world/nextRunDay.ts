import { dayOf } from './calendar.ts';
import type { Schedule } from './types.ts';

type Timing = Pick<Schedule, 'interval' | 'scheduleStartOn'>;

/** The schedule's nth day, counted from 0. On the 1st and 15th, the count starts with the month. */
function runDay({ interval, scheduleStartOn }: Timing, run: number) {
  const start = new Date(`${scheduleStartOn}T12:00`);
  const [year, month, day] = [start.getFullYear(), start.getMonth(), start.getDate()];

  switch (interval) {
    case 'WEEKLY':
      return new Date(year, month, day + 7 * run);
    case 'BIWEEKLY':
      return new Date(year, month, day + 14 * run);
    case 'FIRST_AND_FIFTEENTH':
      return new Date(year, month + Math.floor(run / 2), run % 2 === 0 ? 1 : 15);
    case 'MONTHLY': {
      const lastDay = new Date(year, month + run + 1, 0).getDate();
      return new Date(year, month + run, Math.min(day, lastDay));
    }
  }
}

/** The first of a schedule's days that is neither past nor before its start, as yyyy-MM-dd. */
export function nextRunDay(timing: Timing, today = dayOf(new Date())): string {
  for (let run = 0; ; run += 1) {
    const day = dayOf(runDay(timing, run));
    if (day >= today && day >= timing.scheduleStartOn) return day;
  }
}
