import { format } from 'date-fns/format';
import { formatCalendarDay, toDayText } from '@/app/ui/format/calendarDay';
import { type ChartDataPoint, POINT_LABEL_PATTERN } from './ChartDataPoint';

interface Repayment {
  date?: string | null;
  amountCents?: number | string | null;
}

type Repayments = readonly (Repayment | null)[] | null | undefined;
type RepaymentRanges = Partial<
  Record<'AllTime' | 'YearToDate' | 'MonthToDate' | 'OneWeek', Repayments>
>;

const loadedAt = new Date();

function toPoint(repayment: Repayment | null): ChartDataPoint[] {
  const day = toDayText(repayment?.date);
  const label = formatCalendarDay(day, POINT_LABEL_PATTERN);
  if (!day || !label) return [];
  return [{ label, value: Number(repayment?.amountCents) || 0, date: `${day}T00:00:00.000Z` }];
}

function formatChartData(repayments: Repayments): ChartDataPoint[] {
  const points = repayments?.flatMap(toPoint) ?? [];
  const last = points.at(-1);
  if (!last) {
    const label = format(loadedAt, POINT_LABEL_PATTERN);
    return [{ label, value: 0, date: loadedAt.toISOString() }];
  }
  if (points.reduce((sum, { value }) => sum + value, 0) !== 0) return points;

  // Screens recognise this placeholder by the `secondValue` of its first point. The closing zero
  // pins the bottom of the axis.
  return [
    ...points.map((point, index) => ({ ...point, value: 0, secondValue: index % 2 ? 900 : 1000 })),
    { label: '', value: 0, secondValue: 0, date: last.date },
  ];
}

/** The backend's four repayment or disbursement ranges, as bar-chart series. */
export function formatRepaymentData(ranges?: RepaymentRanges | null) {
  return {
    AllTime: formatChartData(ranges?.AllTime),
    YearToDate: formatChartData(ranges?.YearToDate),
    MonthToDate: formatChartData(ranges?.MonthToDate),
    ThisWeek: formatChartData(ranges?.OneWeek),
  };
}
