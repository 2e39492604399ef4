import { scaleLinear } from 'd3-scale';
import { curveCardinal, line } from 'd3-shape';
import { readCalendarDay } from '@/app/ui/format/calendarDay';
import type { LineChartPoint } from '../LineChartPoint';
import type { Curve } from './curve';

/** The y of a series' largest value. */
export const PEAK_Y = 35;

interface CurveOptions {
  width: number;
  height: number;
  tension: number;
}

/** A smooth line through a series, from edge to edge. Unreadable points are left out. */
export function makeGraph(
  series: readonly LineChartPoint[],
  { width, height, tension }: CurveOptions,
): Curve {
  const points = series.flatMap(({ date, value }) => {
    const time = readCalendarDay(date)?.getTime();
    return time === undefined || !Number.isFinite(value) ? [] : [{ time, value }];
  });
  const first = points[0];
  const last = points.at(-1);
  if (!first || !last) return [];

  const x = scaleLinear([first.time, last.time], [0, width]);
  const y = scaleLinear([0, Math.max(...points.map(({ value }) => value))], [height, PEAK_Y]);

  // A single day has no width of its own, so it is drawn as a level line.
  const positions: [number, number][] =
    first.time === last.time
      ? [0, width].map((edge) => [edge, y(last.value)])
      : points.map(({ time, value }) => [x(time), y(value)]);

  const path = line().curve(curveCardinal.tension(tension))(positions) ?? '';
  const numbers = path.slice(1).split(/[,CL]/).map(Number);
  // Two points are joined by a straight line: the cubic whose control points are its ends.
  return positions.length === 2
    ? [...numbers.slice(0, 2), ...numbers, ...numbers.slice(2)]
    : numbers;
}
