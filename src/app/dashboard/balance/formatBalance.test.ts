import { formatBalance } from './formatBalance';

test.each([
  [1234, '$1,234', '.00', ''],
  [1234.5, '$1,234', '.50', ''],
  [0.29, '$0', '.29', ''],
  [1234.5678912, '$1,234', '.56', '7891'],
  [1234567.8999, '$1,234,567', '.89', '9'],
  [123456789.999, '$123,456,789', '.99', ''],
  [0.004, '$0', '.00', ''],
  [-12, '$0', '.00', ''],
  [NaN, '$0', '.00', ''],
])('%d reads %s%s and then "%s"', (amount, dollars, cents, subCents) => {
  expect(formatBalance(amount)).toEqual({ dollars, cents, subCents });
});
