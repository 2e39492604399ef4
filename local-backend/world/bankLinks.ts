import { DEMO_MICRO_DEPOSIT_CENTS } from '../seeds/demoSecrets.ts';
import { invalid, refuse } from './refuse.ts';
import type { Account, BankAccount, Trustline } from './types.ts';

const MOST_VERIFICATION_ATTEMPTS = 5;

const REPLACEABLE_STATES: BankAccount['state'][] = [
  'BROKEN',
  'VERIFICATION_REQUIRED',
  'PENDING_ARCHIVAL',
  'ARCHIVED',
];

const awaitsMicroDeposits = ({ state, verificationLevel }: BankAccount) =>
  state === 'PENDING_VERIFICATION' && verificationLevel === 'MICRODEPOSITS';

export function requireChangeable({ bankAccountProbationEndsOn: endsOn }: Trustline) {
  if (endsOn && endsOn > new Date()) {
    refuse('ACCOUNT_IN_BANK_PROBATIONARY_PERIOD', 'The bank account cannot be changed yet');
  }
}

/** An account takes a new bank when it has none, or in place of one that has failed. */
export function requireOpenToLink({ bankTrustline }: Account) {
  const { provider, bankAccount: bank } = bankTrustline;
  if (provider !== 'DWOLLA') refuse('UNSUPPORTED_OPERATION', 'This account cannot link a bank');
  requireChangeable(bankTrustline);
  if (!bank || REPLACEABLE_STATES.includes(bank.state)) return;
  if (awaitsMicroDeposits(bank)) refuse('MICRO_DEPOSITS_PENDING', 'Micro-deposits are pending');
  refuse('TRUSTLINE_HAS_BANK_ACCOUNT', 'A bank account is already linked');
}

export function verifyMicroDeposits(bank: BankAccount, amountsCents: number[]) {
  if (!awaitsMicroDeposits(bank)) refuse('IMMUTABLE_STATE', 'There are no deposits to verify');
  if (!bank.microDepositsPosted) {
    refuse('MICRO_DEPOSITS_PENDING', 'the micro-deposits have not arrived yet');
  }

  const isLocked = () => bank.verificationAttempts >= MOST_VERIFICATION_ATTEMPTS;
  if (!isLocked() && DEMO_MICRO_DEPOSIT_CENTS.every((cents) => amountsCents.includes(cents))) {
    bank.state = 'ACTIVE';
    return;
  }

  bank.verificationAttempts += 1;
  if (isLocked()) refuse('MICRO_DEPOSITS_MAX_ATTEMPTS', 'Too many attempts');
  invalid('The amounts do not match');
}
