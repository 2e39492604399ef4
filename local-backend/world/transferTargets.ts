import type { AccountTypeName, BankAccountState } from '../generated/schema.ts';
import { allowedDepositCents, cashCents, clearedCents } from './figures.ts';
import type { Account, BankAccount, User } from './types.ts';

// An IRA's money moves through its custodian. A Marlow account can only be emptied.
const MOVABLE: AccountTypeName[] = ['INVESTOR', 'INVESTOR_AUTO'];
const NEARLY_ACTIVE: BankAccountState[] = [
  'PROVISIONING',
  'PENDING_VERIFICATION',
  'PENDING_PROCESSING',
];

const canPayIn = ({ state, verificationLevel }: BankAccount) =>
  state === 'ACTIVE' || (verificationLevel === 'PLAID' && NEARLY_ACTIVE.includes(state));

// A broken bank stays on offer: the app has the user link it again on the way to confirming.
const isOffered = (bank: BankAccount) => canPayIn(bank) || bank.state === 'BROKEN';

function destination(
  toBankAccount: BankAccount,
  account: Account,
  maximumAllowedAmountCents: number,
) {
  const external = toBankAccount.__typename === 'DwollaBankAccount';
  return {
    name: toBankAccount.descriptiveName,
    external,
    toBankAccount,
    account,
    maximumAllowedAmountCents,
  };
}

function fromBank(bank: BankAccount, accounts: Account[]) {
  const linked = accounts.filter((account) => account.bankTrustline.bankAccount === bank);
  return {
    name: bank.descriptiveName,
    external: true,
    accounts: linked,
    fromBankAccount: bank,
    toTargets: linked.map((account) =>
      destination(account.internalTrustline.bankAccount, account, allowedDepositCents(bank.owner)),
    ),
  };
}

function fromAccount(account: Account, accounts: Account[]) {
  const bank = account.bankTrustline.bankAccount;
  const availableCents = clearedCents(account);
  return {
    name: account.nickname,
    external: false,
    accounts: [account],
    fromBankAccount: account.internalTrustline.bankAccount,
    toTargets: [
      ...(bank?.state === 'ACTIVE' ? [destination(bank, account, availableCents)] : []),
      ...accounts
        .filter((other) => other !== account)
        .map((other) => destination(other.internalTrustline.bankAccount, other, availableCents)),
    ],
  };
}

/** Where money can come from, banks first, each with where it can go and how much of it. */
export function transferTargets(user: User) {
  const accounts = user.accounts.filter(({ type }) => MOVABLE.includes(type));
  const marlow = user.accounts.filter(
    (account) => account.type === 'INVESTOR_ZAZIV' && cashCents(account) > 0,
  );
  const banks = new Set(accounts.flatMap((account) => account.bankTrustline.bankAccount ?? []));
  return [
    ...[...banks].filter(isOffered).map((bank) => fromBank(bank, accounts)),
    ...[...accounts, ...marlow].map((account) => fromAccount(account, accounts)),
  ];
}
