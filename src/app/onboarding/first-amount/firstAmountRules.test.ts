import { firstAmountError } from './firstAmountRules';

test.each([
  [9999, 100, 'below the minimum first time investment amount of $100.'],
  [24_999, 250, 'below the minimum first time investment amount of $250.'],
  [100_000_001, 100, 'cannot exceed the maximum transfer amount of $1,000,000.00.'],
])('%i cents with a minimum of $%i is refused', (cents, minimum, error) => {
  expect(firstAmountError(cents, minimum)).toContain(error);
});

test.each([10_000, 100_000_000])('%i cents is accepted', (cents) => {
  expect(firstAmountError(cents, 100)).toBeUndefined();
});
