import { barLayout } from './bar-chart/barLayout';
import { blendCurves, curveYAt, linePath } from './line-chart/curve';
import { makeGraph } from './line-chart/makeGraph';
import { sliceAngles } from './pie-chart/sliceAngles';

const dayAt = (offset: number) => new Date(Date.UTC(2025, 2, 5 + offset)).toISOString();

describe('bars', () => {
  // A canvas of 400 by 300, on which the tallest bar is 252.
  const layoutOf = (values: number[], daysApart = 1) =>
    barLayout(
      values.map((value, index) => ({ value, label: `${index}`, date: dayAt(index * daysApart) })),
      { width: 400, ticks: 4, xLabelsCount: 5, projectionGraph: false },
    );

  test.each<[number[], number[]]>([
    [
      [0, 500, 1000],
      [0, 126, 252],
    ],
    [
      [500, 1000],
      [84, 252],
    ],
    [
      [700, 700],
      [252, 252],
    ],
    [
      [-900, 500],
      [0, 252],
    ],
    [[0], [0]],
    [[], []],
  ])('for %j are %j high', (values, heights) => {
    expect(layoutOf(values).frontBars.map(({ height }) => Math.round(height))).toEqual(heights);
  });

  test('have round value ticks, and none without a value', () => {
    expect(
      layoutOf([0, 20_000])
        .yTicks.map(({ label }) => label)
        .join(),
    ).toBe('$0,$50,$100,$150,$200');
    expect(layoutOf([0]).yTicks).toEqual([]);
  });

  test.each([
    [2, 7, ['Wed', 'Wed']],
    [2, 180, ['03/25', '09/25']],
    [2, 730, ["'25", "'27"]],
    [24, 1, ['Mar 5', 'Mar 10', 'Mar 15', 'Mar 20', 'Mar 25']],
  ])('%d of them, %d days apart, are labelled %j', (count, daysApart, labels) => {
    const { xLabels } = layoutOf(Array<number>(count).fill(1), daysApart);
    expect(xLabels.map(({ label }) => label)).toEqual(labels);
  });
});

describe('a line', () => {
  const curveOf = (...values: number[]) =>
    makeGraph(
      values.map((value, index) => ({ value, date: dayAt(index) })),
      { width: 300, height: 235, tension: 0.97 },
    );

  test.each([
    ['passes through its points', [0, 25, 100], 185],
    ['is straight between two points', [0, 100], 135],
    ['is level for a single day', [40], 35],
    ['lies halfway up when every value is zero', [0, 0, 0], 135],
  ])('%s', (_, values, middleY) => {
    expect(curveYAt(curveOf(...values), 150)).toBeCloseTo(middleY, 1);
  });

  test('flows point by point into a line of the same length, and jumps to any other', () => {
    const from = curveOf(0, 0, 100);

    expect(curveYAt(blendCurves(from, curveOf(0, 100, 100), 0.25), 150)).toBeCloseTo(185, 1);
    expect(blendCurves(from, curveOf(1, 2), 0.25)).toEqual(curveOf(1, 2));
  });

  test('is not drawn without a readable point', () => {
    expect(linePath(curveOf(NaN))).toBe('');
  });
});

describe('pie slices', () => {
  const turns = (values: (number | null)[], direction?: 'left') =>
    sliceAngles(
      values.map((value) => ({ value, color: 'red' })),
      direction,
    ).map(({ startAngle, endAngle }) =>
      [startAngle, endAngle].map((angle) => Number((angle / (2 * Math.PI)).toFixed(3))),
    );

  test('centre the first on the direction and follow clockwise', () => {
    expect(turns([25, 75], 'left')).toEqual([
      [0.625, 0.875],
      [0.875, 1.625],
    ]);
  });

  test('have no extent when there is nothing to share', () => {
    expect(turns([0, null])).toEqual([
      [0, 0],
      [0, 0],
    ]);
  });
});
