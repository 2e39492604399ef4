/*
 * Runs the ledger's operations against a new backend for each test and compares three figures in
 * cents: cash, cleared cash and money at work. The funded investor starts with 250,000 cents, all
 * of it cleared, and the expected figures follow from that. Calling moveOn brings pending deposits
 * and purchases to their settled state.
 */
import { createBackend } from '../createBackend.ts';
import type { InvestorKey } from '../seeds/investors.ts';
import { cashCents, clearedCents, moneyAtWorkCents } from './figures.ts';
import {
  cancelInvestment,
  deposit,
  depositAndInvest,
  failTransfer,
  invest,
  investInAll,
  withdraw,
} from './ledger.ts';
import { found } from './refuse.ts';

function setUp(key: InvestorKey = 'funded') {
  const backend = createBackend();
  const account = found(backend.investor(key).accounts[0], 'Account');
  const corbel = (cents: number) => ({ security: backend.world.corbel, cents });
  const figures = () => [
    cashCents(account),
    clearedCents(account),
    moneyAtWorkCents(account.investments),
  ];
  return { backend, account, corbel, figures };
}

test('an overdraft, a closed offering or an empty amount is refused and leaves nothing behind', () => {
  const { backend, account, corbel, figures } = setUp();
  const closed = { security: backend.world.indexCohort, cents: 1000 };

  expect(() => withdraw(account, 250_001)).toThrow('Insufficient funds');
  // Either order alone would fit into 250,000, but together they come to 250,001.
  expect(() => investInAll(account, [corbel(200_000), corbel(50_001)])).toThrow(
    'Insufficient funds',
  );
  // The first order is good, so this shows that it is not bought when a later one is refused.
  expect(() => investInAll(account, [corbel(1000), closed])).toThrow('no longer available');
  expect(() => depositAndInvest(account, closed)).toThrow('no longer available');
  expect(() => deposit(account, -1)).toThrow('greater than 0');
  expect(figures()).toEqual([250_000, 250_000, 0]);
});

test('a deposit cannot be withdrawn until it has cleared', () => {
  const { backend, account, figures } = setUp();
  deposit(account, 10_000);
  expect(figures()).toEqual([260_000, 250_000, 0]);
  // Cash covers the 260,000, so the refusal comes from the second check, against the 250,000 that
  // has cleared.
  expect(() => withdraw(account, 260_000)).toThrow('newly deposited funds');

  backend.moveOn();
  withdraw(account, 260_000);
  expect(figures()).toEqual([0, 0, 0]);
});

test('equal orders stay apart, and each can be cancelled only while it is pending', () => {
  const { backend, account, corbel, figures } = setUp();
  const first = invest(account, corbel(10_000));
  const second = invest(account, corbel(10_000));
  cancelInvestment(first);
  // Two orders of 10,000 leave 230,000, and cancelling one gives 10,000 back. The equal order
  // stays at work.
  expect(figures()).toEqual([240_000, 240_000, 10_000]);

  backend.moveOn();
  expect(() => cancelInvestment(second)).toThrow('no longer be cancelled');
});

test('a deposit that is invested leaves the cash alone, and takes the investment with it if it fails', () => {
  const { account, corbel, figures } = setUp();
  // The order is larger than the 250,000 in cash, so only the deposit made with it can pay for it.
  const transfer = depositAndInvest(account, corbel(400_000));
  expect(figures()).toEqual([250_000, 250_000, 400_000]);

  failTransfer(transfer);
  expect(figures()).toEqual([250_000, 250_000, 0]);
});

test('an unverified investor can deposit $5,000 in a week', () => {
  const { account } = setUp('kycNotCompleted');
  deposit(account, 500_000);
  // The first deposit uses up the whole 500,000 cents, so a single cent more is refused.
  expect(() => deposit(account, 1)).toThrow('transfer limit');
});
