import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { exceedsAllowance, isResumedByLink, withLinkedBank } from './storedTransfer';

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
  ['nothing in a Marlow move to its own bank', { ...withdrawal, ...marlowMove }, {}],
])('a new bank replaces %s', (_, transfer, changes) => {
  expect(withLinkedBank(transfer, { id: '9', descriptiveName: 'New bank' })).toEqual({
    ...transfer,
    ...changes,
  });
});

test.each<[string, FundsTransferParams, boolean]>([
  ['a deposit into it', { ...deposit, fromAccountId: 'other', toAccountId: 'linked' }, true],
  ['a deposit into another', { ...deposit, fromAccountId: 'linked', toAccountId: 'other' }, false],
  ['a withdrawal from it', { ...withdrawal, fromAccountId: 'linked', toAccountId: 'other' }, true],
  [
    'a withdrawal from another',
    { ...withdrawal, fromAccountId: 'other', toAccountId: 'linked' },
    false,
  ],
  ['a new schedule', { ...schedule, toAccountId: 'linked' }, true],
  ['an edit', { ...schedule, toAccountId: 'linked', transferActivityType: 'editRecurring' }, false],
  [
    'a cancellation',
    { ...schedule, toAccountId: 'linked', transferActivityType: 'cancelRecurring' },
    false,
  ],
  ['an abandoned move between accounts', { ...move, toAccountId: 'linked' }, false],
  ['what no form has completed', { amountCents: 500, toAccountId: 'linked' }, false],
])("whether linking an account's bank resumes %s", (_, transfer, isResumed) => {
  expect(isResumedByLink(transfer, 'linked')).toBe(isResumed);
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
