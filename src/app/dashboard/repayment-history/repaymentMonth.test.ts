import { monthRange } from './repaymentMonth';

test.each([
  ['2024-02-01', '2024-02-29'],
  ['2023-02-01', '2023-02-28'],
  ['2023-12-01', '2023-12-31'],
])('the month of %s ends on %s', (first, last) => {
  expect(monthRange(first)).toEqual({ minRepaidAt: first, maxRepaidAt: last });
});
