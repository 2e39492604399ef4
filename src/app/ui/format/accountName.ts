import { AccountTypeName, strings } from '@/app/vocabulary';

interface NamedAccount {
  id?: string | null;
  type?: string | null;
  nickname?: string | null;
}

const { ACCOUNT_NAME } = strings;

const typeLabels: Partial<Record<string, string>> = {
  [AccountTypeName.InvestorZaziv]: ACCOUNT_NAME.MARLOW_ACCOUNT,
  [AccountTypeName.Investor]: ACCOUNT_NAME.INVESTOR_ACCOUNT,
  [AccountTypeName.InvestorIra]: ACCOUNT_NAME.INVESTOR_IRA_ACCOUNT,
  [AccountTypeName.InvestorAuto]: ACCOUNT_NAME.INVESTOR_AUTO_ACCOUNT,
};

/** The nickname, else "Investor Account *4821" or, in long form, "… ending in 4821". */
export function accountName(account: NamedAccount | null | undefined, longForm = false): string {
  const label = typeLabels[account?.type ?? ''];
  if (!account || !label) return ACCOUNT_NAME.INVESTOR_ACCOUNT;

  const lastDigits = account.id?.slice(-4) ?? '';
  return account.nickname ?? `${label} ${longForm ? ACCOUNT_NAME.ENDING_IN : '*'}${lastDigits}`;
}
