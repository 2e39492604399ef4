import { addMonths } from 'date-fns/addMonths';
import { subDays } from 'date-fns/subDays';
import { readCalendarDay, toDayText } from '@/app/ui/format/calendarDay';

const DEFAULT_HIGH_RETURN_PERCENT = 20;

/** The month's first and last day. They are sent as days: an instant would shift with the zone. */
export function monthRange(groupKey: string | null) {
  const first = readCalendarDay(groupKey);
  if (!first) return undefined;
  return { minRepaidAt: toDayText(first), maxRepaidAt: toDayText(subDays(addMonths(first, 1), 1)) };
}

/** Whether a rate is high enough to need explaining. Under an unreadable threshold none is. */
export function isHighReturn(rate: number | null, threshold: string | null) {
  return (rate ?? 0) >= (threshold ? Number.parseInt(threshold, 10) : DEFAULT_HIGH_RETURN_PERCENT);
}
