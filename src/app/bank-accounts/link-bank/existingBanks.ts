import { getAchTrustline } from '@/app/frame/accounts/trustlines';
import type { AccountFields } from '@/app/frame/accounts/useAccountFields';
import { formatString, strings } from '@/app/vocabulary';

const { LINK_BANK_ACCOUNT } = strings;
const UNNAMED_ACCOUNT = 'Investor Account';
const UNNAMED_AUTO_ACCOUNT = 'Auto Investor Account';

export interface ExistingBank {
  bankAccountId: string;
  detail: string;
  testID: string;
  /** Shown when it is chosen before the selected account is known. */
  notLoadedText: string;
}

function marlowBank(bankAccountId: string | undefined): ExistingBank[] {
  if (!bankAccountId) return [];
  return [
    {
      bankAccountId,
      detail: LINK_BANK_ACCOUNT.LINK_MARLOW_DETAIL,
      testID: 'marlowConnectionButton',
      notLoadedText: LINK_BANK_ACCOUNT.LINK_MARLOW_ERROR,
    },
  ];
}

function investorBanks({ investorAccounts, accountSecureId, accountName }: AccountFields) {
  return investorAccounts.flatMap((other, position): ExistingBank[] => {
    const bankAccountId = getAchTrustline(other)?.bankAccount?.id;
    if (!bankAccountId || other.id === accountSecureId) return [];
    return [
      {
        bankAccountId,
        detail: formatString(
          LINK_BANK_ACCOUNT.LINK_AQ_TO_AQ3_DETAIL,
          other.nickname ?? UNNAMED_ACCOUNT,
          accountName ?? UNNAMED_ACCOUNT,
        ),
        testID: `investorConnectionButton${position}`,
        notLoadedText: LINK_BANK_ACCOUNT.LINK_AQ_TO_AQ3_ERROR,
      },
    ];
  });
}

function autoInvestorBank(accounts: AccountFields): ExistingBank[] {
  const { autoInvestorBankAccountId: bankAccountId, autoInvestorAccountNickname } = accounts;
  if (!bankAccountId || accounts.autoInvestorAccountId === accounts.accountSecureId) return [];
  return [
    {
      bankAccountId,
      detail: formatString(
        LINK_BANK_ACCOUNT.LINK_AQ3_TO_AQ_DETAIL,
        autoInvestorAccountNickname || UNNAMED_AUTO_ACCOUNT,
      ),
      testID: 'autoInvestorConnectionButton',
      notLoadedText: LINK_BANK_ACCOUNT.LINK_AQ_TO_AQ3_ERROR,
    },
  ];
}

/** The banks of the user's other accounts, in the order in which they are offered. */
export function existingBanks(accounts: AccountFields, marlowBankAccountId: string | undefined) {
  return [
    ...marlowBank(marlowBankAccountId),
    ...investorBanks(accounts),
    ...autoInvestorBank(accounts),
  ];
}
