/*
 * Gathers the resolver maps of the separate topics into one list. Each entry groups its resolvers
 * by schema type, so several topics can add fields to the same type, as tax and transfers both do
 * for Query and Mutation.
 */
import { accountsResolvers } from './accounts.ts';
import { appServicesResolvers } from './appServices.ts';
import { autoInvestorResolvers } from './autoInvestor.ts';
import { bankAccountsResolvers } from './bankAccounts.ts';
import { contactVerificationResolvers } from './contactVerification.ts';
import { earningsResolvers } from './earnings.ts';
import { identityResolvers } from './identity.ts';
import { investmentsResolvers } from './investments.ts';
import { loansResolvers } from './loans.ts';
import { mfaResolvers } from './mfa.ts';
import { onboardingResolvers } from './onboarding.ts';
import { portfolioResolvers } from './portfolio.ts';
import { productsResolvers } from './products.ts';
import { profileResolvers } from './profile.ts';
import { recurringTransfersResolvers } from './recurringTransfers.ts';
import { referralsResolvers } from './referrals.ts';
import { sessionResolvers } from './session.ts';
import { taxResolvers } from './tax.ts';
import { transferLinkedInvestmentsResolvers } from './transferLinkedInvestments.ts';
import { transfersResolvers } from './transfers.ts';

/**
 * A new topic has to be imported and added here. The test for duplicate fields reads this same
 * list, so it cannot notice a topic that was left out. As long as no field occurs twice, the order
 * of the entries does not decide which resolver answers.
 */
export const TOPICS = [
  accountsResolvers,
  appServicesResolvers,
  autoInvestorResolvers,
  bankAccountsResolvers,
  contactVerificationResolvers,
  earningsResolvers,
  identityResolvers,
  investmentsResolvers,
  loansResolvers,
  mfaResolvers,
  onboardingResolvers,
  portfolioResolvers,
  productsResolvers,
  profileResolvers,
  recurringTransfersResolvers,
  referralsResolvers,
  sessionResolvers,
  taxResolvers,
  transferLinkedInvestmentsResolvers,
  transfersResolvers,
];
