import { isRecurringTransferDuplicate, scheduleAmountError } from './scheduleRules';

const first = { isFirstFundsTransfer: true, minimumFirstTransferAmountDollars: 25 };

test.each([
  [1000, {}, undefined],
  [999, {}, 'Must be more than $10.00'],
  [2499, first, 'Minimum first transfer is $25'],
  [2500, first, undefined],
  [1000, { ...first, isFirstFundsTransfer: false }, undefined],
  [999, { ...first, minimumFirstTransferAmountDollars: 0 }, 'Must be more than $10.00'],
  [100_000_000, {}, undefined],
  [100_000_001, {}, 'Amount entered cannot exceed the maximum transfer amount of $1,000,000.00.'],
])('a schedule of %i cents for %j: %s', (cents, account, error) => {
  expect(scheduleAmountError(cents, account)).toBe(error);
});

test.each([
  ['MONTHLY', '2025-05-10', 'INVESTOR', true],
  ['MONTHLY', '2025-05-11', 'INVESTOR', false],
  ['WEEKLY', '2025-05-10', 'INVESTOR', false],
  ['MONTHLY', '2025-05-10', 'INVESTOR_AUTO', false],
  ['FIRST_AND_FIFTEENTH', '2025-05-22', 'INVESTOR_AUTO', true],
  ['FIRST_AND_FIFTEENTH', '2025-05-01', 'INVESTOR', false],
])('%s from %s into %s is a duplicate: %s', (interval, day, accountType, expected) => {
  const existing = [
    { interval: 'MONTHLY', nextTransferOn: '2025-03-10', account: { type: 'INVESTOR' } },
    {
      interval: 'FIRST_AND_FIFTEENTH',
      nextTransferOn: '2025-03-01',
      account: { type: 'INVESTOR_AUTO' },
    },
  ] as const;
  const draft = { interval, startOnDate: `${day}T12:00:00.000Z`, accountType };

  expect(isRecurringTransferDuplicate(draft, existing)).toBe(expected);
});
