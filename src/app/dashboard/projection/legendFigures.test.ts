/*
 * Pins down when the legend speaks of years, months or nothing, and how it splits a total into its
 * parts.
 */
import { horizonText, legendAmounts } from './legendFigures';

/**
 * Only the date matters to the distance, so the value is a plain 0.
 */
const on = (date: string) => ({ label: date, value: 0, date });

test.each([
  ['2025-03-20', '2045-03-01', '2045-03-01', '20 years'],
  ['2025-03-20', '2030-03-01', '2026-01-01', '1 year'],
  ['2025-03-20', '2027-03-01', '2027-03-01', '24 months'],
  ['2025-03-20', '2026-03-01', '2025-04-01', '1 month'],
  ['2025-01-10', '2025-12-15', '2025-12-15', ''],
])('on a chart from %s to %s, %s reads "%s"', (first, last, selected, text) => {
  expect(horizonText([on(first), on(last)], on(selected))).toBe(text);
});

// The total of 112,345.6 cents reads $1,123.45, so the fraction of a cent is dropped, not rounded
// up.
test('earnings are what the total holds beyond the contributions', () => {
  expect(legendAmounts({ ...on('2025-01-01'), value: 100_000, secondValue: 112_345.6 })).toEqual({
    total: '$1,123.45',
    earnings: '$123.45',
    contribution: '$1,000.00',
  });
});
