import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { readCalendarDay } from '@/app/ui/format/calendarDay';
import { RecurringTransferScheduleInterval as Interval } from '@/app/vocabulary';

export interface ProjectedSchedule {
  amountCents?: number | null;
  interval?: string | null;
  nextTransferOn?: string | null;
}

const DAYS_IN_YEAR = 365.25;

function series<Item>(length: number, itemAt: (index: number) => Item) {
  return Array.from({ length: Math.ceil(length) }, (_, index) => itemAt(index));
}

function transferDays(interval: ProjectedSchedule['interval'], start: Date, years: number) {
  const months = years * 12;
  const days = Math.floor(years * DAYS_IN_YEAR);

  switch (interval) {
    case Interval.Monthly:
      return series(months, (month) => addMonths(start, month));
    case Interval.FirstAndFifteenth:
      return series(months + 2, (month) =>
        [1, 15].map((day) => new Date(start.getFullYear(), start.getMonth() - 1 + month, day)),
      ).flat();
    case Interval.Biweekly:
      return series(days / 14, (fortnight) => addDays(start, fortnight * 14));
    case Interval.Weekly:
      return series(days / 7, (week) => addDays(start, week * 7));
    default:
      return [];
  }
}

/** Expands schedules over the horizon, and gives the cents that fall due on any one day. */
export function createTransferRecord(
  schedules: readonly ProjectedSchedule[],
  years: number,
  today: Date,
) {
  const defaultStart = new Date(today.getFullYear(), today.getMonth() + 1, today.getDate() + 1);
  const centsByDay = new Map<string, number>();
  const centsDueOn = (day: Date) => centsByDay.get(day.toDateString()) ?? 0;

  function updateTransferRecord(day: Date, cents: number) {
    centsByDay.set(day.toDateString(), centsDueOn(day) + cents);
  }

  function addRecurringTransferScheduleToTransferRecord(schedule: ProjectedSchedule) {
    const start = readCalendarDay(schedule.nextTransferOn) ?? defaultStart;
    for (const day of transferDays(schedule.interval, start, years)) {
      updateTransferRecord(day, schedule.amountCents ?? 0);
    }
  }

  schedules.forEach(addRecurringTransferScheduleToTransferRecord);
  return { centsDueOn };
}
