import { AccountTypeName } from '@/app/vocabulary';

interface HasType {
  type?: AccountTypeName | null;
}

/** The kinds of account that the app shows. */
export const INVESTOR_ACCOUNT_TYPES: AccountTypeName[] = [
  AccountTypeName.Investor,
  AccountTypeName.InvestorIra,
  AccountTypeName.InvestorAuto,
];

export const OTHER_ACCOUNT_TYPES: AccountTypeName[] = [
  AccountTypeName.Borrower,
  AccountTypeName.Broker,
  AccountTypeName.InvestorZaziv,
];

export function accountsOfTypes<Account extends HasType>(
  accounts: readonly Account[] | null | undefined,
  types: AccountTypeName[],
) {
  return accounts?.filter((account) => types.some((type) => type === account.type)) ?? [];
}

export function getInvestorAccount<Account extends HasType>(
  accounts: readonly Account[] | null | undefined,
) {
  return accountsOfTypes(accounts, [AccountTypeName.Investor])[0] ?? null;
}

/** The automatic investor account. */
export function getAQ3Account<Account extends HasType>(
  accounts: readonly Account[] | null | undefined,
) {
  return accountsOfTypes(accounts, [AccountTypeName.InvestorAuto])[0] ?? null;
}

/** An account's id as the user sees it: "investor_ira_ab12" is "#AB12". */
export function displayId(id: string, type: AccountTypeName | null | undefined) {
  const prefix = type === AccountTypeName.Investor ? 'investor_' : 'investor_ira_';
  return `#${id.replace(prefix, '').toUpperCase()}`;
}
