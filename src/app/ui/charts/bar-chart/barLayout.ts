import { scaleLinear, scalePoint } from 'd3-scale';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { formatCalendarDay, readCalendarDay } from '@/app/ui/format/calendarDay';
import type { ChartDataPoint } from '@/app/ui/projection/ChartDataPoint';
import { formatTickLabel } from '@/app/ui/projection/formatTickLabel';

const GRAPH_BAR_WIDTH = 8;
const SMALLEST_BAR_GAP = 2;
const Y_LABELS_WIDTH = 32;
const FOOTER_HEIGHT = 32;
const HEADROOM = 16;
const WEEK_OF_POINTS = 7;

interface BarLayoutOptions {
  width: number;
  ticks: number;
  xLabelsCount: number;
  projectionGraph: boolean;
}

export type BarLayout = ReturnType<typeof barLayout>;

/** The axis starts a little under the smallest bar, so that the bars' differences show. */
function valueDomain(data: readonly ChartDataPoint[], projectionGraph: boolean): [number, number] {
  const totals = data.map((point) => point.secondValue ?? point.value);
  const top = projectionGraph ? (totals.at(-1) ?? 0) : Math.max(0, ...totals);
  const bottom = projectionGraph ? (data[0]?.value ?? 0) : Math.min(...totals);
  return [bottom > 0 && bottom < top ? (bottom * bottom) / top : 0, top];
}

function xLabelPattern(data: readonly ChartDataPoint[]) {
  const first = readCalendarDay(data[0]?.date);
  const last = readCalendarDay(data.at(-1)?.date);
  const days = first && last ? differenceInCalendarDays(last, first) : 0;
  if (days >= 730) return "''yy";
  if (days >= 180) return 'MM/yy';
  return days >= 8 ? 'MMM d' : 'iii';
}

/** Where everything in a bar chart goes, in points from its top left corner. */
export function barLayout(
  data: readonly ChartDataPoint[],
  { width, ticks, xLabelsCount, projectionGraph }: BarLayoutOptions,
) {
  const height = (width * 3) / 4;
  const baselineY = height - FOOTER_HEIGHT;

  // A point without a label only pins the y axis, and takes no room.
  const xScale = scalePoint(data.map((point) => point.label).filter(Boolean), [
    ticks ? Y_LABELS_WIDTH : 0,
    width,
  ]).padding(1);
  const xOf = (point: ChartDataPoint) => xScale(point.label) ?? 0;

  const domain = valueDomain(data, projectionGraph);
  const hasValues = domain[1] > 0;
  const yScale = scaleLinear(domain, [0, baselineY - HEADROOM]).clamp(true);
  const heightOf = (cents = 0) => (hasValues ? yScale(cents) : 0);

  const pattern = xLabelPattern(data);
  const formatXLabel = ({ date }: ChartDataPoint) => formatCalendarDay(date, pattern) ?? '';
  const xLineBegin = ticks ? 30 : 6;
  const stride = data.length <= WEEK_OF_POINTS ? 1 : Math.round(data.length / xLabelsCount);

  return {
    width,
    height,
    baseline: { y: baselineY, start: xLineBegin, end: width - 6 },
    // A long history would otherwise run together into one block.
    barWidth: Math.max(1, Math.min(GRAPH_BAR_WIDTH, xScale.step() - SMALLEST_BAR_GAP)),
    frontBars: data.map((point) => ({ x: xOf(point), height: heightOf(point.value) })),
    backBars: data.map((point) => ({ x: xOf(point), height: heightOf(point.secondValue) })),
    yTicks: (ticks && hasValues ? yScale.ticks(ticks) : []).map((cents) => ({
      y: baselineY - heightOf(cents),
      label: formatTickLabel(cents / 100, domain) ?? '',
    })),
    xLabels: data
      .filter((point, index) => point.label && index % stride === 0)
      .map((point) => ({ x: xOf(point), label: formatXLabel(point) })),
  };
}
