import { editedAmountError, fundedAmountError, padAmountError } from './amountRules';

test.each([
  [0, 'Please enter how much money you want to invest'],
  [1, undefined],
  [100_000_000, undefined],
  [100_000_001, 'Amount exceeds maximum transfer limit'],
])('%d cents on the pad', (cents, error) => {
  expect(padAmountError(cents)).toBe(error);
});

test.each([
  [0, undefined, 'Please enter how much money you want to invest.'],
  [100_000_000, undefined, undefined],
  [100_000_001, undefined, 'Amount exceeds maximum transfer limit of $1,000,000.00 '],
  [12_345, 12_345, undefined],
  [12_346, 12_345, 'Amount exceeds account balance of $123.45 '],
  [1, 0, 'Amount exceeds account balance of $0.00 '],
])('%d cents from a balance of %s', (cents, balanceCents, error) => {
  expect(fundedAmountError(cents, balanceCents)).toBe(error);
});

test.each([
  [undefined, 'required'],
  [999, 'Investment amount must be $10.00 or greater.'],
  [1000, undefined],
  [100_000_001, 'Amount entered cannot exceed the maximum transfer amount of $1,000,000.00.'],
])('a schedule changed to %s cents', (cents, error) => {
  expect(editedAmountError(cents)).toBe(error);
});
