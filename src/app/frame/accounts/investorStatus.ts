import { AccountTypeName, TrustlineProvider } from '@/app/vocabulary';
import { accountsOfTypes, INVESTOR_ACCOUNT_TYPES } from './accountKinds';

interface AccountFacts {
  type?: AccountTypeName | null;
  numberOfInvestments?: number | null;
  balance?: { balanceCents?: number | null } | null;
  trustlines?:
    readonly { provider?: TrustlineProvider | null; bankAccount?: object | null }[] | null;
}

const hasCash = (account: AccountFacts) => Boolean(account.balance?.balanceCents);
const hasInvested = (account: AccountFacts) => Boolean(account.numberOfInvestments);
const hasLinkedBank = (account: AccountFacts) =>
  account.trustlines?.some(
    ({ provider, bankAccount }) => provider !== TrustlineProvider.Alderquay && bankAccount,
  );

/** How far the user has come. Without a list nothing is known, so nothing is claimed. */
export function investorStatus(accounts: readonly AccountFacts[] | null | undefined) {
  const isKnown = Boolean(accounts);
  const investorAccounts = accountsOfTypes(accounts, INVESTOR_ACCOUNT_TYPES);
  const funded = investorAccounts.some(hasCash);
  const invested = investorAccounts.some(hasInvested);
  const autoInvested = accountsOfTypes(accounts, [AccountTypeName.InvestorAuto]).some(hasInvested);

  return {
    isExistingInvestor: funded || invested || investorAccounts.some(hasLinkedBank),
    isFirstTransfer: isKnown && !funded && !invested,
    isFirstInvestment: isKnown && !invested,
    isFirstAutoInvestorInvestment: isKnown && !autoInvested,
  };
}
