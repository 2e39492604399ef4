/*
 * Turns the summary's four ranges of cents into dollar points for the chart. pointsOf converts one
 * range, and chartSeries then pads them all to one length. hadNoMoneyAtWorkThisYear reads the raw
 * summary instead, so neither padding nor cash affects it.
 */
import type { LineChartPoint } from '@/app/ui/charts/LineChartPoint';
import { toDayText } from '@/app/ui/format/calendarDay';

const RANGES = ['oneMonth', 'sixMonth', 'oneYear', 'allTime'] as const;
const FEWEST_POINTS = 100;

type Range = (typeof RANGES)[number];
type Amounts = readonly { date?: string | null; amountCents?: number | null }[] | null | undefined;
type Summary = Partial<Record<Range | `${Range}CashBalance`, Amounts>>;

const wholeCents = (cents: number | null | undefined) => Math.trunc(cents ?? 0);

function pointsOf(atWork: Amounts, cash: Amounts, includeCashBalance: boolean) {
  return (atWork ?? []).flatMap(({ date, amountCents }): LineChartPoint[] => {
    // A point without a date is dropped, so a range can come out shorter than its input.
    if (!date) return [];
    if (!includeCashBalance) return [{ date, value: wholeCents(amountCents) / 100 }];

    // A day with no cash entry adds 0.
    const cashCents = cash?.find((point) => point.date === date)?.amountCents;
    return [{ date, value: Math.ceil((wholeCents(amountCents) + wholeCents(cashCents)) / 100) }];
  });
}

/**
 * The four ranges in dollars, shortest first. Each repeats its last point until all are equally
 * long, because only then can the line flow from one range into another.
 */
export function chartSeries(summary: Summary, includeCashBalance = false, today = new Date()) {
  const ranges = RANGES.map((range) =>
    pointsOf(summary[range], summary[`${range}CashBalance`], includeCashBalance),
  );
  // Ranges of 30 and 120 points all become 120; shorter ones alone become 100.
  const length = Math.max(FEWEST_POINTS, ...ranges.map((points) => points.length));

  return ranges.map((points) => {
    // An empty range becomes a flat line of zeros dated today.
    const last = points.at(-1) ?? { date: toDayText(today) ?? '', value: 0 };
    return Array.from({ length }, (_, index) => points[index] ?? last);
  });
}

export function hadNoMoneyAtWorkThisYear({ oneYear }: Summary) {
  return (oneYear ?? []).reduce((total, point) => total + (point.amountCents ?? 0), 0) === 0;
}
