import type { AccountTransferInput, FundsTransferInput } from '../generated/schema.ts';
import { accountOf } from './accounts.ts';
import { deposit, depositAndInvest, moveCash, withdraw } from './ledger.ts';
import { found, invalid, refuse } from './refuse.ts';
import { transferTargets } from './transferTargets.ts';
import type { BankAccount, Security, User } from './types.ts';

function requireRoute(user: User, from: BankAccount, to: BankAccount) {
  const source = transferTargets(user).find(({ fromBankAccount }) => fromBankAccount === from);
  if (!source?.toTargets.some(({ toBankAccount }) => toBankAccount === to)) {
    refuse('UNPROCESSABLE_ENTITY', 'Money cannot be moved between these accounts');
  }
}

/** Money moves only between an account and the working bank that it is linked to. */
function checkedBankTransfer(user: User, input: FundsTransferInput) {
  const account = accountOf(user, input.accountId);
  const own = account.internalTrustline.bankAccount;
  const bank = found(account.bankTrustline.bankAccount, 'Bank account');
  const isDeposit = input.toBankAccountId === own.id;
  const [from, to] = isDeposit ? [bank, own] : [own, bank];

  if (input.fromBankAccountId !== from.id || input.toBankAccountId !== to.id) {
    invalid('The bank account is not linked to this account');
  }
  if (bank.state === 'BROKEN') {
    refuse('BROKEN_BANK_ACCOUNT', 'The bank account must be linked again');
  }
  requireRoute(user, from, to);
  return { account, isDeposit };
}

/** A deposit into the account or a withdrawal from it. */
export function createFundsTransfer(user: User, input: FundsTransferInput) {
  const { account, isDeposit } = checkedBankTransfer(user, input);
  return (isDeposit ? deposit : withdraw)(account, input.amountCents);
}

/** A deposit that buys the security at once. The first one ends the user's onboarding. */
export function createLinkedTransfer(user: User, input: FundsTransferInput, security: Security) {
  const { account, isDeposit } = checkedBankTransfer(user, input);
  if (!isDeposit) invalid('Only a deposit can be invested');
  const transfer = depositAndInvest(account, { security, cents: input.amountCents });
  user.isOnboarding = false;
  return transfer;
}

export function createAccountTransfer(user: User, input: AccountTransferInput) {
  const from = accountOf(user, input.originAccountSecureId);
  const to = accountOf(user, input.destinationAccountSecureId);
  requireRoute(user, from.internalTrustline.bankAccount, to.internalTrustline.bankAccount);
  return moveCash(from, to, input.amountCents);
}
