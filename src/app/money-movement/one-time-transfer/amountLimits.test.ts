import { amountError, availabilityText } from './amountLimits';

const bank = (clearedBalanceCents?: number) => ({ isBankAccount: true, clearedBalanceCents });
const account = (clearedBalanceCents?: number) => ({ isBankAccount: false, clearedBalanceCents });
const exceeds = (amount: string) => `Amount to transfer cannot exceed ${amount}.`;

test.each([
  {
    kind: "a deposit, whatever the destination's limit",
    sides: [bank(), account(5)],
    largest: 100_000_000,
    error: 'Amount entered cannot exceed the maximum transfer amount of $1,000,000.00.',
    hint: null,
  },
  {
    kind: 'a withdrawal',
    sides: [account(), bank(250_000)],
    largest: 250_000,
    error: exceeds('$2,500.00'),
    hint: exceeds('$2,500.00'),
  },
  {
    kind: 'a withdrawal from a very large balance',
    sides: [account(), bank(300_000_000)],
    largest: 100_000_000,
    error: exceeds('$1,000,000.00'),
    hint: exceeds('$1,000,000.00'),
  },
  {
    kind: 'a move between accounts',
    sides: [account(), account(300_000_000)],
    largest: 300_000_000,
    error: exceeds('$3,000,000.00'),
    hint: 'Maximum available to transfer is $3,000,000.00.',
  },
])('the limit of $kind', ({ sides: [from, to], largest, error, hint }) => {
  expect(amountError(0, from, to)).toBe('Required');
  expect(amountError(largest, from, to)).toBeUndefined();
  expect(amountError(largest + 1, from, to)).toBe(error);
  expect(availabilityText(from, to)).toBe(hint);
});

test('a destination without a limit takes nothing', () => {
  expect(amountError(1, account(), account())).toBe(exceeds('$0.00'));
});
