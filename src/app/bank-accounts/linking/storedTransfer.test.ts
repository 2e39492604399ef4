import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { exceedsAllowance, isReadyToConfirm, withLinkedBank } from './storedTransfer';

const sides = { amountCents: 60_000, fromBankAccountId: '1', toBankAccountId: '2' };
const deposit = { ...sides, isWithdraw: false, isInternalTransfer: false };
const withdrawal = { ...deposit, isWithdraw: true };
const move = { ...withdrawal, isInternalTransfer: true };
const schedule: FundsTransferParams = { ...sides, interval: 'WEEKLY' };
const marlowMove = { amountCents: 500, fromBankAccountId: '1', fromAccountType: 'INVESTOR_ZAZIV' };

const asSource = { fromBankAccountId: '9', fromAccountDescription: 'New bank' };

test.each([
  ['the source of a deposit', deposit, asSource],
  ['the source of a schedule', schedule, asSource],
  [
    'the destination of a withdrawal',
    withdrawal,
    { toBankAccountId: '9', toAccountDescription: 'New bank' },
  ],
  ['nothing in a move between accounts', move, {}],
  ['nothing in a Marlow move that has not been through the form', marlowMove, {}],
])('a new bank replaces %s', (_, transfer, changes) => {
  expect(withLinkedBank(transfer, { id: '9', descriptiveName: 'New bank' })).toEqual({
    ...transfer,
    ...changes,
  });
});

test.each<[FundsTransferParams, boolean]>([
  [deposit, true],
  [schedule, true],
  [marlowMove, false],
  [{ amountCents: 500, fromBankAccountId: '1' }, false],
  [
    { transferActivityType: 'ScheduleRecurringTransfer', amountCents: 5, interval: 'WEEKLY' },
    false,
  ],
])('only what a form completed is ready to confirm: %j', (transfer, isReady) => {
  expect(isReadyToConfirm(transfer)).toBe(isReady);
});

test.each([
  ['deposit', 50_000, true, deposit],
  ['deposit', 0, true, deposit],
  ['deposit', 60_000, false, deposit],
  ['deposit', null, false, deposit],
  ['withdrawal', 0, false, withdrawal],
])('a $600 %s with %s cents left exceeds the allowance: %s', (_, left, exceeds, transfer) => {
  expect(exceedsAllowance(transfer, left)).toBe(exceeds);
});
