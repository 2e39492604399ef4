import { getDaysInMonth } from 'date-fns/getDaysInMonth';

const WEEKS_SHOWN = 6;

/**
 * A month as six weeks from Sunday to Saturday, with null for the cells outside it. Always six, so
 * that the calendar keeps its height from month to month.
 */
export function monthWeeks(month: Date): (Date | null)[][] {
  const dayOfMonth = (day: number) => new Date(month.getFullYear(), month.getMonth(), day);
  const leadingBlanks = dayOfMonth(1).getDay();

  return Array.from({ length: WEEKS_SHOWN }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const day = week * 7 + weekday - leadingBlanks + 1;
      return day >= 1 && day <= getDaysInMonth(month) ? dayOfMonth(day) : null;
    }),
  );
}
