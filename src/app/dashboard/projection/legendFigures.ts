import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths';
import { differenceInCalendarYears } from 'date-fns/differenceInCalendarYears';
import { readInstant } from '@/app/ui/format/calendarDay';
import { currencyFormatter } from '@/app/ui/format/currencyFormatter';
import type { ChartDataPoint } from '@/app/ui/projection/ChartDataPoint';

const LONGEST_SPAN_IN_MONTHS = 2;

const counted = (count: number, unit: string) => `${count} ${unit}${count === 1 ? '' : 's'}`;
const money = (cents: number) => currencyFormatter.format(cents / 100);

/** How far ahead a point lies: in months on a short chart, in years on a long one. */
export function horizonText(data: readonly ChartDataPoint[], point: ChartDataPoint) {
  const first = readInstant(data[0]?.date);
  const last = readInstant(data.at(-1)?.date);
  const selected = readInstant(point.date);
  if (!first || !last || !selected) return '';

  const span = differenceInCalendarYears(last, first);
  if (span === 0) return '';
  return span > LONGEST_SPAN_IN_MONTHS
    ? counted(differenceInCalendarYears(selected, first), 'year')
    : counted(differenceInCalendarMonths(selected, first), 'month');
}

export function legendAmounts({ value, secondValue }: ChartDataPoint) {
  return {
    total: money(secondValue || value),
    earnings: value ? money(secondValue ? secondValue - value : value) : undefined,
    contribution: money(value),
  };
}
