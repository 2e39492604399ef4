import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { startOfDay } from 'date-fns/startOfDay';

/** An ISO 8601 text from the backend or storage, or a `Date` from the clock or a picker. */
type DateInput = string | Date | null | undefined;

const LEADING_DAY = /^\d{4}-\d{2}-\d{2}(?=$|[T ])/;
const DEFAULT_PATTERN = 'M/d/yyyy';

/**
 * The day that a value names, as midnight on the device. A text names the day written in it,
 * whatever time and zone follow; a `Date` names its day on the device.
 */
export function readCalendarDay(value: DateInput): Date | undefined {
  const date = readInstant(typeof value === 'string' ? LEADING_DAY.exec(value)?.[0] : value);
  return date && startOfDay(date);
}

/** Writes the day that a value names, the same in every time zone. Takes a date-fns pattern. */
export function formatCalendarDay(value: DateInput, pattern = DEFAULT_PATTERN): string | undefined {
  const day = readCalendarDay(value);
  return day && format(day, pattern);
}

/** "2025-03-05": the form in which to store a day, or to send it to a date field. */
export function toDayText(value: DateInput): string | undefined {
  return formatCalendarDay(value, 'yyyy-MM-dd');
}

/**
 * "2025-03-05T12:00:00.000Z": the form in which to send a day to a date-time field. Noon UTC is
 * the same day whether the backend reads it in UTC or in an American zone.
 */
export function toWireDateTime(value: DateInput): string | undefined {
  const day = toDayText(value);
  return day && `${day}T12:00:00.000Z`;
}

/** A moment, such as when a record was created. A date without a time is that day on the device. */
export function readInstant(value: DateInput): Date | undefined {
  if (!value || (typeof value === 'string' && !LEADING_DAY.test(value))) return undefined;
  const date = typeof value === 'string' ? parseISO(value) : value;
  return isValid(date) ? date : undefined;
}

/** Writes a moment as the device's clock showed it. Takes a date-fns pattern. */
export function formatInstant(value: DateInput, pattern = DEFAULT_PATTERN): string | undefined {
  const instant = readInstant(value);
  return instant && format(instant, pattern);
}
