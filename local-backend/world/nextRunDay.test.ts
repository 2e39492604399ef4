/*
 * Fixes today at 10 February 2025 and covers a start still ahead, a run due today, a month too
 * short for the day and half-month steps.
 */
import { nextRunDay } from './nextRunDay.ts';

test.each([
  ['WEEKLY', '2025-03-20', '2025-03-20'],
  ['WEEKLY', '2025-02-03', '2025-02-10'],
  ['BIWEEKLY', '2025-02-03', '2025-02-17'],
  ['MONTHLY', '2025-01-31', '2025-02-28'],
  ['FIRST_AND_FIFTEENTH', '2024-12-20', '2025-02-15'],
  ['FIRST_AND_FIFTEENTH', '2025-02-16', '2025-03-01'],
] as const)('on 10 February, %s from %s next runs on %s', (interval, scheduleStartOn, day) => {
  expect(nextRunDay({ interval, scheduleStartOn }, '2025-02-10')).toBe(day);
});
