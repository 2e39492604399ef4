/*
 * Checks how chartSeries values a point with and without cash, and how it pads the ranges to one
 * length.
 */
import { chartSeries } from './chartSeries';

const point = (date: string, amountCents: number | null) => ({ date, amountCents });

test.each([
  { includeCash: true, values: [124, 124, 3] },
  { includeCash: false, values: [123.45, 123.01, 0] },
])('cash is matched by date and rounds up: $includeCash', ({ includeCash, values }) => {
  // With cash, 1 March is 12,345 + 55 cents, exactly 124 dollars; 2 March has none, so 123.01
  // rounds up. The cash list runs in another order, so matching by position would fail.
  const summary = {
    oneMonth: [point('2025-03-01', 12_345), point('2025-03-02', 12_301), point('2025-03-03', null)],
    oneMonthCashBalance: [point('2025-03-03', 300), point('2025-03-01', 55)],
  };
  const [oneMonth = []] = chartSeries(summary, includeCash);

  expect(oneMonth.slice(0, 3).map(({ value }) => value)).toEqual(values);
  // Three points padded to the minimum of 100 leave 97 copies of the last.
  expect(oneMonth.slice(3)).toEqual(Array(97).fill(oneMonth[2]));
});

test('every range is as long as the longest, and an empty one is a zero for today', () => {
  const allTime = Array.from({ length: 120 }, (_, cents) => point('2025-03-01', cents));
  const series = chartSeries(
    { oneMonth: [], sixMonth: null, allTime },
    false,
    new Date(2025, 2, 9),
  );

  expect(series.map(({ length }) => length)).toEqual([120, 120, 120, 120]);
  expect(series[0]).toEqual(Array(120).fill({ date: '2025-03-09', value: 0 }));
  expect(series[3]?.at(-1)?.value).toBe(1.19);
});
