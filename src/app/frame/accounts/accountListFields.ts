import type { Account } from '@/app/api/records';
import { AccountTypeName, AutoInvestorStrategy, BankAccountStatus } from '@/app/vocabulary';
import { accountsOfTypes, getAQ3Account } from './accountKinds';
import { bankAccountStatus, isSettingUp } from './bankAccountStatus';
import { getInvestmentSummaries } from './getInvestmentSummaries';
import { investorStatus } from './investorStatus';
import { getAchTrustline } from './trustlines';

function hasAvailableAch(account: Account) {
  const status = bankAccountStatus(getAchTrustline(account));
  return status === BankAccountStatus.Active || isSettingUp(status);
}

function autoInvestorFields(account: Account | null) {
  const { openLoanInvestmentsSummary } = getInvestmentSummaries(account);
  return {
    autoInvestorAccount: account,
    autoInvestorAccountId: account?.id ?? null,
    autoInvestorAccountNickname: account?.nickname ?? null,
    autoInvestorBankAccountId: getAchTrustline(account)?.bankAccount?.id ?? null,
    autoInvestorInvestmentCount: account?.summary?.allOpenInvestmentsSummary?.count ?? 0,
    autoInvestorLoanCount: openLoanInvestmentsSummary?.securityCount ?? 0,
    hasCorbelAccount: account?.autoInvestorAccountConfig?.strategy === AutoInvestorStrategy.Index,
  };
}

/** What follows from the user's investor accounts, whichever one is selected. */
export function accountListFields(accounts: Account[]) {
  const { isFirstInvestment, isFirstAutoInvestorInvestment } = investorStatus(accounts);
  const hasInvestorAccounts = accounts.length > 0;
  const areAllOfType = (type: AccountTypeName) =>
    hasInvestorAccounts && accounts.every((account) => account.type === type);

  return {
    accounts,
    accountIds: accounts.map(({ id }) => id),
    investorAccounts: accountsOfTypes(accounts, [AccountTypeName.Investor]),
    hasInvestorAccounts,
    isAutoInvestorOnly: areAllOfType(AccountTypeName.InvestorAuto),
    isActiveInvestorOnly: areAllOfType(AccountTypeName.Investor),
    isFirstInvestment,
    isFirstAutoInvestorInvestment,
    connectedToAnyAvailableAch: accounts.some(hasAvailableAch),
    ...autoInvestorFields(getAQ3Account(accounts)),
  };
}
