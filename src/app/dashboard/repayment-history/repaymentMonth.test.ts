import { isHighReturn, monthRange } from './repaymentMonth';

test.each([
  ['2024-02-01', '2024-02-29'],
  ['2023-02-01', '2023-02-28'],
  ['2023-12-01', '2023-12-31'],
])('the month of %s ends on %s', (first, last) => {
  expect(monthRange(first)).toEqual({ minRepaidAt: first, maxRepaidAt: last });
});

test.each([
  [20, null, true],
  [19.99, '', false],
  [15, '15', true],
  [null, '15', false],
  [500, 'high', false],
])('a return of %p under the threshold %p is high: %p', (rate, threshold, expected) => {
  expect(isHighReturn(rate, threshold)).toBe(expected);
});
