import { createCompoundInterestProjection } from './createCompoundInterestProjection';
import { createProjectionData } from './createProjectionData';
import { formatRepaymentData } from './formatRepaymentData';
import { formatTickLabel } from './formatTickLabel';
import { getAxisValues } from './getAxisValues';

describe('a projection made on 10 January 2025', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 0, 10, 9) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    [1, '12/15/25', 109_383.11],
    [2, '12/15/26', 120_072.79],
    [10, '12/15/34', 253_171.55],
    [30, '12/15/54', 1_634_333.27],
  ])('grows $1,000 over %d years, as 24 bars up to %s', (years, label, total) => {
    const points = createProjectionData({ startingContributionCents: 100_000, years });

    expect(points).toHaveLength(24);
    expect(points[0]).toMatchObject({ label: '01/10/25', secondValue: 100_000 });
    expect(points.at(-1)).toMatchObject({ label, value: 100_000 });
    expect(points.at(-1)?.secondValue).toBeCloseTo(total, 1);
  });

  test('adds a one-time amount at once, and a new schedule from next month', () => {
    const points = createProjectionData({
      years: 1,
      startingTotalAmountCents: -100,
      oneTimeTransferAmountCents: 5000,
      recurringInterval: 'MONTHLY',
      recurringAmountCents: 10_000,
    });

    expect(points.slice(0, 3).map(({ value }) => value)).toEqual([5000, 5000, 15_000]);
    expect(points.at(-1)?.value).toBe(115_000);
    expect(points.at(-1)?.secondValue).toBeCloseTo(120_371.711, 2);
  });

  test.each([
    ['WEEKLY', '2025-01-10', 51],
    ['BIWEEKLY', '2025-01-10', 26],
    ['FIRST_AND_FIFTEENTH', '2025-02-01', 23],
    ['MONTHLY', '2026-01-01', 0],
    ['DAILY', '2025-01-10', 0],
  ])('two %s schedules from %s each run %d times in the year', (interval, nextTransferOn, runs) => {
    const schedule = { interval, nextTransferOn, amountCents: 1 };
    const points = createProjectionData({ years: 1, recurringTransfers: [schedule, schedule] });

    expect(points.at(-1)?.value).toBe(2 * runs);
  });
});

test('yearly compounding rounds to a whole number', () => {
  expect(createCompoundInterestProjection(10_000)).toBe(25_937);
});

test.each([
  [-1, undefined, '$0'],
  [2.5, undefined, '$2.5'],
  [1234, undefined, '$1.2 K'],
  [1234, [0, 40_000], '$1.23 K'],
  [999_999, undefined, '$1000 K'],
  [1_234_567, undefined, '$1.2 M'],
  [1_234_567, [0, 30_000_000], '$1.23 M'],
  [100_000_000, undefined, undefined],
])('the tick at $%d on the axis %j reads %j', (dollars, domain, label) => {
  expect(formatTickLabel(dollars, domain)).toBe(label);
});

test('axis values run from the top down, and an axis too short to divide has none', () => {
  const labels = getAxisValues(250_000, 200, 5).map(({ yLabel }) => yLabel);

  expect(labels).toEqual(['$2.5 K', '$1.9 K', '$1.3 K', '$625', '$0']);
  expect(getAxisValues(250_000, 2, 5)).toEqual([]);
});

test('repayments become bars, a range of zeros a placeholder, and an empty range one point', () => {
  const { ThisWeek, AllTime, YearToDate } = formatRepaymentData({
    OneWeek: [
      { date: '2025-03-01', amountCents: '250' },
      { date: null, amountCents: 1 },
    ],
    AllTime: ['2025-03-01', '2025-04-01'].map((date) => ({ date, amountCents: 0 })),
  });

  expect(ThisWeek).toEqual([{ label: '03/01/25', value: 250, date: '2025-03-01T00:00:00.000Z' }]);
  expect(AllTime.map(({ label, secondValue }) => [label, secondValue])).toEqual([
    ['03/01/25', 1000],
    ['04/01/25', 900],
    ['', 0],
  ]);
  expect(YearToDate).toEqual([{ label: expect.any(String), value: 0, date: expect.any(String) }]);
});
