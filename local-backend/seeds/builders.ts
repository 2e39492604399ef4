import type { AccountTypeName } from '../generated/schema.ts';
import { linkBank, openAccount } from '../world/accounts.ts';
import { daysAgo } from '../world/calendar.ts';
import { acceptCorbelTerms } from '../world/corbelTerms.ts';
import { deposit } from '../world/ledger.ts';
import type { Account, BankAccount, User, World } from '../world/types.ts';
import { recordUiInteraction } from '../world/uiInteractions.ts';

export type Seed = {
  name: `${string} ${string}`;
  /** Printed beside the log-in at start. */
  about: string;
  /** Days since registration. */
  joined?: number;
  /** Receives someone who has only registered, with a verified e-mail address and no account. */
  build(user: User, world: World): unknown;
};

export const accountSinceJoining = (user: User, type: AccountTypeName) =>
  openAccount(user, type, user.createdAt);

/** Past onboarding, with a home address, a verified phone and a verified identity. */
export function established(user: User, changes: Partial<User> = {}): User {
  const home = {
    address1: '48 Wharf Street',
    city: 'Richmond',
    state: 'VA',
    zipcode: '23220',
    countryIsoCode: 'US',
  };
  Object.assign(user.address, home);
  Object.assign(user.customer.address, home);
  user.customer.category = 'INDIVIDUAL';
  user.isOnboarding = false;
  user.smsVerified = true;
  user.kycState = 'ACTIVE_HAS_COMPLETED_KYC';
  return Object.assign(user, changes);
}

/** An account with an active bank and some cleared cash. */
export function fundedAccount(user: User, type: AccountTypeName = 'INVESTOR', cents = 250_000) {
  const account = accountSinceJoining(user, type);
  linkBank(account);
  deposit(account, cents, { at: user.createdAt, settled: true });
  return account;
}

/** An established investor with one funded account, changed in the one way that a seed is about. */
export function ordinaryInvestor(user: User, changes: Partial<User> = {}): Account {
  const account = fundedAccount(established(user));
  Object.assign(user, changes);
  return account;
}

/** An established investor whose only account is empty and has this bank account. */
export const investorWithBank = (user: User, bank: Partial<BankAccount>) =>
  linkBank(accountSinceJoining(established(user), 'INVESTOR'), bank);

/** The terms are accepted and the welcome has been seen, so the dashboard opens no modal. */
export function joinedCorbel(account: Account, day: number) {
  const at = daysAgo(day);
  acceptCorbelTerms(account, at);
  recordUiInteraction(account.owner, 'HAS_ACCEPTED_INDEX_TERMS_AND_CONDITIONS', account, at);
  recordUiInteraction(
    account.owner,
    'HAS_SEEN_WELCOME_TO_AUTO_INVESTOR_ACCOUNT_MODAL',
    account,
    at,
  );
}
