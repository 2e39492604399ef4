/*
 * Sends transfer mutations through a signed-in client and checks the error codes that come back.
 * Each test makes its own backend, so no transfer carries over from one case to the next.
 */
import {
  CreateAccountTransferDocument,
  CreateVerifiedFundsTransferDocument,
} from '../../src/app/api/generated/operations.ts';
import { createBackend } from '../createBackend.ts';
import type { FundsTransferInput } from '../generated/schema.ts';
import type { InvestorKey } from '../seeds/investors.ts';
import { antiAbuseFields, signedInAs } from '../testing/clientOf.ts';
import { found } from '../world/refuse.ts';

const guard = () => antiAbuseFields('createVerifiedFundsTransfer');

// A row holds the title, the investor, what differs from a plain $100 deposit, and the expected
// code. In the last row, 500,001 cents is one cent above the $5,000 a week that this investor may
// move without an identity check.
test.each<[string, InvestorKey, Partial<FundsTransferInput>, string]>([
  ["another investor's account", 'funded', { accountId: 'investor_0' }, 'RESOURCE_NOT_FOUND'],
  ['a bank that is not linked', 'funded', { fromBankAccountId: '1' }, 'VALIDATIONS_FAILED'],
  ['a broken bank', 'bankBroken', {}, 'BROKEN_BANK_ACCOUNT'],
  ['a bank that is not verified', 'microDepositsPosted', {}, 'UNPROCESSABLE_ENTITY'],
  ['more than the allowance', 'kycNotCompleted', { amountCents: 500_001 }, 'VALIDATIONS_FAILED'],
])('a deposit is refused for %s', async (_, key, changes, code) => {
  const backend = createBackend();
  const { accounts, transfers } = backend.investor(key);
  const account = found(accounts[0], 'Account');
  // The number is kept because the array itself is compared later: a refused deposit must not have
  // added to it.
  const before = transfers.length;
  // The changes are spread last, so a row overrides only the fields it names and the rest stay
  // those of the investor's own account.
  const fundsTransfer = {
    accountId: account.id,
    fromBankAccountId: account.bankTrustline.bankAccount?.id ?? '',
    toBankAccountId: account.internalTrustline.bankAccount.id,
    amountCents: 10_000,
    ...changes,
  };

  const answer = await signedInAs(backend, key).send(CreateVerifiedFundsTransferDocument, {
    input: { fundsTransfer, ...guard() },
  });

  expect(answer.createVerifiedFundsTransfer?.errors).toMatchObject([{ code }]);
  expect(transfers).toHaveLength(before);
});

test('no money moves into an IRA', async () => {
  const backend = createBackend();
  // Accounts are picked by position: the first sends, the second is skipped and the third is the
  // IRA.
  const [investor, , ira] = backend.investor('seasoned').accounts;
  const accountTransfer = {
    amountCents: 100,
    originAccountSecureId: investor?.id ?? '',
    destinationAccountSecureId: ira?.id ?? '',
  };

  const answer = await signedInAs(backend, 'seasoned').send(CreateAccountTransferDocument, {
    input: { accountTransfer, ...guard() },
  });

  expect(answer.createAccountTransfer?.errors).toMatchObject([{ code: 'UNPROCESSABLE_ENTITY' }]);
});
