import { addMonths } from 'date-fns/addMonths';
import { subDays } from 'date-fns/subDays';
import { readCalendarDay, toDayText } from '@/app/ui/format/calendarDay';

/** The month's first and last day. They are sent as days: an instant would shift with the zone. */
export function monthRange(groupKey: string | null) {
  const first = readCalendarDay(groupKey);
  if (!first) return undefined;
  return { minRepaidAt: toDayText(first), maxRepaidAt: toDayText(subDays(addMonths(first, 1), 1)) };
}
