/*
 * Turns a chart point into the texts of the legend. Distances are counted from the chart's first
 * point, and its full span decides the unit.
 */
import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths';
import { differenceInCalendarYears } from 'date-fns/differenceInCalendarYears';
import { readInstant } from '@/app/ui/format/calendarDay';
import { formatCents } from '@/app/ui/format/formatCents';
import { formatCount } from '@/app/ui/format/formatCount';
import type { ChartDataPoint } from '@/app/ui/projection/ChartDataPoint';

/**
 * Compared with a span in calendar years: charts spanning one or two are told in months, longer
 * ones in years.
 */
const LONGEST_SPAN_IN_MONTHS = 2;

/** How far ahead a point lies: in months on a short chart, in years on a long one. */
export function horizonText(data: readonly ChartDataPoint[], point: ChartDataPoint) {
  const first = readInstant(data[0]?.date);
  const last = readInstant(data.at(-1)?.date);
  const selected = readInstant(point.date);
  // An empty chart or an unreadable date gives no text.
  if (!first || !last || !selected) return '';

  // Counts changes of calendar year, not full years: 2025-03-20 to 2045-03-01 is 20. A chart
  // within one calendar year has span 0 and gets no text.
  const span = differenceInCalendarYears(last, first);
  if (span === 0) return '';
  return span > LONGEST_SPAN_IN_MONTHS
    ? formatCount(differenceInCalendarYears(selected, first), 'year')
    : formatCount(differenceInCalendarMonths(selected, first), 'month');
}

export function legendAmounts({ value, secondValue }: ChartDataPoint) {
  return {
    total: formatCents(secondValue || value),
    earnings: value ? formatCents(secondValue ? secondValue - value : value) : undefined,
    contribution: formatCents(value),
  };
}
