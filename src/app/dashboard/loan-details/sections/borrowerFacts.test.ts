/*
 * Pins the reporting date just after New Year, within a quarter and on a quarter's first day.
 */
import { reportingPeriod } from './borrowerFacts';

test.each([
  [new Date(2025, 0, 2), '12/31/2024'],
  [new Date(2025, 4, 20), '03/31/2025'],
  [new Date(2025, 6, 1), '06/30/2025'],
])('on %p borrowers report as of %s', (today, date) => {
  expect(reportingPeriod(today)).toEqual({ date, year: '2024' });
});
