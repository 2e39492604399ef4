import { getSummaryDateData } from './getSummaryDateData';
import { accountAgeDays, dynamicGranularity } from './ranges';

test.each([
  ['a Monday', new Date(2024, 2, 11, 0, 5), [0, 10, 70]],
  ['a Sunday night', new Date(2024, 2, 17, 23, 55), [6, 16, 76]],
  ['1 January', new Date(2025, 0, 1, 9), [2, 0, 0]],
])('the look-backs on %s', (_, now, [thisWeekDays, monthToDateDays, yearToDateDays]) => {
  expect(getSummaryDateData(now)).toEqual({ thisWeekDays, monthToDateDays, yearToDateDays });
});

test.each([
  [7, 'DAY'],
  [8, 'WEEK'],
  [175, 'WEEK'],
  [176, 'MONTH'],
  [750, 'MONTH'],
  [751, 'YEAR'],
])('%i days are charted by %s', (days, granularity) => {
  expect(dynamicGranularity(days)).toBe(granularity);
});

test.each([
  ['today', '2024-03-11', 0],
  ['years ago', '2014-03-11', 3653],
  ['tomorrow, by a clock that is behind', '2024-03-12', 0],
  ['on an unknown day', null, 2000],
  ['on an unreadable day', 'soon', 2000],
])('the look-back of an account created %s', (_, createdAt, days) => {
  expect(accountAgeDays(createdAt, new Date(2024, 2, 11, 8))).toBe(days);
});
