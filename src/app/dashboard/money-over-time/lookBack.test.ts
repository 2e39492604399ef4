/*
 * The ages sit on both sides of each change of step, at 100 and 101 and at 700 and 701. A missing
 * date, a future one and today all give one day.
 */
import { subDays } from 'date-fns/subDays';
import { allTimeRange, lookBackDays } from './lookBack';

const TODAY = new Date(2025, 5, 15, 0, 30);

test.each([
  [null, 1, 'DAY'],
  [-2, 1, 'DAY'],
  [0, 1, 'DAY'],
  [100, 100, 'DAY'],
  [101, 101, 'WEEK'],
  [700, 700, 'WEEK'],
  [701, 701, 'MONTH'],
  [2500, 2000, 'MONTH'],
])('someone who joined %s days ago sees %d days by %s', (age, days, granularity) => {
  const createdAt = age === null ? null : subDays(TODAY, age);
  expect(allTimeRange(lookBackDays(createdAt, TODAY))).toEqual({
    allTimeLookbackDays: days,
    allTimeGranularity: granularity,
  });
});
