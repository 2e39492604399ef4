import type { AccountTypeName } from '../generated/schema.ts';
import { later } from './progress.ts';
import { byId } from './refuse.ts';
import type { Account, BankAccount, Trustline, User } from './types.ts';
import { nextId } from './users.ts';

const NICKNAMES: Partial<Record<AccountTypeName, string>> = {
  INVESTOR: 'Investor Account',
  INVESTOR_AUTO: 'Auto Investor Account',
  INVESTOR_IRA: 'Traditional IRA',
  INVESTOR_ZAZIV: 'Marlow Account',
};

export function openAccount(owner: User, type: AccountTypeName, createdAt = new Date()): Account {
  const unsecureId = nextId(owner);
  const id = `${type.toLowerCase()}_${Number(unsecureId).toString(16)}`;
  const nickname = NICKNAMES[type] ?? 'Account';
  const trustline = () => ({
    id: nextId(owner),
    state: 'ACTIVE',
    bankAccountProbationEndsOn: null,
  });
  const account: Account = {
    id,
    unsecureId,
    type,
    nickname,
    owner,
    createdAt,
    internalTrustline: {
      ...trustline(),
      provider: 'ALDERQUAY',
      bankAccount: createBankAccount(owner, {
        __typename: 'AlderquayInvestorAccount',
        accountType: 'investor',
        bankName: 'Alderquay',
        descriptiveName: nickname,
        last4Digits: unsecureId.slice(-4),
        verificationLevel: 'NONE',
      }),
    },
    bankTrustline: {
      ...trustline(),
      provider: type === 'INVESTOR_IRA' ? 'IRA_SERVICES' : 'DWOLLA',
      bankAccount: null,
    },
    ledger: [],
    investments: [],
    autoInvestorAccountConfig:
      type === 'INVESTOR_AUTO'
        ? {
            id: nextId(owner),
            secureId: id,
            cashTarget: 0,
            paused: false,
            strategy: 'INDEX',
            adminPauseReason: 'NONE',
          }
        : null,
    runs: [],
    transferInvestPromotion: null,
  };
  owner.accounts.push(account);
  owner.primaryAccountSecureId ??= id;
  return account;
}

/** Refuses an account that is not the user's. */
export const accountOf = (user: User, secureId: string) => byId(user.accounts, secureId, 'Account');

/** All of the user's accounts when no ids are given. */
export const accountsOf = (user: User, secureIds?: string[] | null) =>
  secureIds ? secureIds.map((id) => accountOf(user, id)) : user.accounts;

export const trustlinesOf = (account: Account): Trustline[] => [
  account.internalTrustline,
  account.bankTrustline,
];

export function accountWithTrustline(user: User, trustlineId: string | number): Account {
  const links = user.accounts.flatMap((account) =>
    trustlinesOf(account).map(({ id }) => ({ id, account })),
  );
  return byId(links, trustlineId, 'Trustline').account;
}

function createBankAccount(owner: User, details: Partial<BankAccount>): BankAccount {
  const { bankName = 'Tidewater Savings', last4Digits = '4821' } = details;
  return {
    __typename: 'DwollaBankAccount',
    id: nextId(owner),
    owner,
    state: 'ACTIVE',
    accountType: 'checking',
    bankName,
    last4Digits,
    descriptiveName: `${bankName} ${last4Digits}`,
    verificationLevel: 'PLAID',
    microDepositsPosted: false,
    verificationAttempts: 0,
    bankAccountFeatures: [],
    ...details,
  };
}

/** Links a new outside bank account: an active checking account, unless `details` differ. */
export function linkBank(account: Account, details: Partial<BankAccount> = {}): BankAccount {
  account.bankTrustline.bankAccount = createBankAccount(account.owner, details);
  return account.bankTrustline.bankAccount;
}

/** The bank's answer, which comes only if nothing else has changed the state meanwhile. */
export function changeBankLater(bank: BankAccount, changes: Partial<BankAccount>, seconds = 4) {
  const { state } = bank;
  later(bank.owner, seconds, () => {
    if (bank.state === state) Object.assign(bank, changes);
  });
}
