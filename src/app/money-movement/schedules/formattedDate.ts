import { readCalendarDay } from '@/app/ui/format/calendarDay';

/** A schedule's day as the device's locale writes it. Empty when it is unreadable. */
export function formattedDate(day: string | Date | null | undefined) {
  return readCalendarDay(day)?.toLocaleDateString() ?? '';
}
