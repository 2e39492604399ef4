import { disbursementAmounts } from './disbursementAmounts';

test.each([
  [0.7, 0.1, '$0.80', '($0.10)', '$0.70'],
  [12.3, 0.01, '$12.31', '($0.01)', '$12.30'],
  [1.995, 0.004, '$1.99', '(<$0.01)', '$1.99'],
  [2, -0.5, '$1.50', '(<$0.01)', '$2.00'],
  [5, 0, '$5.00', '($0.00)', '$5.00'],
  [5, null, '$5.00', '($0.00)', '$5.00'],
])('a net of %s with a fee of %s', (totalReturnAmount, totalFeesAmount, gross, fee, net) => {
  expect(disbursementAmounts({ totalReturnAmount, totalFeesAmount })).toEqual({ gross, fee, net });
});
