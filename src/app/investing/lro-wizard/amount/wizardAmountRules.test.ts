import { strings } from '@/app/vocabulary';
import { startAmountCents, wizardAmountError } from './wizardAmountRules';

test.each([
  [123_456, 123_000],
  [500, 0],
  [-1500, 0],
])('a balance of %i cents starts the amount at %i', (balance, start) => {
  expect(startAmountCents(balance)).toBe(start);
});

test.each([
  [62_345, strings.INVESTMENT.INCREMENT_ERROR],
  [0, strings.INVESTMENT.ZERO_ERROR],
  [51_000, strings.ERROR.LESS_THAN_ERROR],
  [50_000, undefined],
])('%i cents of $500: %s', (amount, error) => {
  expect(wizardAmountError(amount, 50_000)).toBe(error);
});
