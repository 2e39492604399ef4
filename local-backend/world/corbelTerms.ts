import type { TermsAndConditionsAcceptance } from '../generated/schema.ts';
import type { Account } from './types.ts';
import { nextId } from './users.ts';

/** Records the acceptance, and moves the automatic account over to the Corbel Portfolio. */
export function acceptCorbelTerms(account: Account, at = new Date()) {
  const { owner, autoInvestorAccountConfig } = account;
  const acceptance: TermsAndConditionsAcceptance = {
    id: nextId(owner),
    termsAndConditions: 'AQ3_AUTOMATIC_REIT_INVESTING',
    userId: owner.id,
    accountSecureId: account.id,
    acceptedAt: at,
    createdAt: at,
    updatedAt: at,
  };
  owner.termsAcceptances.push(acceptance);
  if (autoInvestorAccountConfig) autoInvestorAccountConfig.strategy = 'INDEX';
  return acceptance;
}
