/*
 * Answers an investor's questions about loans repaid and money paid out. The usual path is to
 * narrow the request to the signed-in user's accounts, gather their investments, and hand those to
 * a report that does the arithmetic. The repaid summary is built in two stages: the query returns
 * a bare account, and the nested resolver works from it.
 */
import { investmentPage } from '../reports/investmentPage.ts';
import { payoutsOverTime, payoutsSummary, repaidLoanDetails } from '../reports/payouts.ts';
import { accountOf, accountsOf } from '../world/accounts.ts';
import { investmentsOf, repaymentsOf } from '../world/figures.ts';
import type { Resolvers } from './types.ts';

export const earningsResolvers: Resolvers = {
  Query: {
    investorActivitySummary: (_, { accountSecureId }, { user }) => ({
      repaidLoanInvestmentsDetails: repaidLoanDetails(
        investmentsOf([accountOf(user, accountSecureId)], ['LOAN']),
      ),
    }),

    disbursementsSummary: (_, { accountSecureIds, securitySubtypes, lookbackDays }, { user }) =>
      payoutsSummary(
        investmentsOf(accountsOf(user, accountSecureIds), securitySubtypes),
        lookbackDays,
      ),

    disbursementsOverTime: (_, { accountSecureIds, securitySubtypes, ...window }, { user }) =>
      payoutsOverTime(investmentsOf(accountsOf(user, accountSecureIds), securitySubtypes), window),

    investmentsV2: (_, filter, { user }) => investmentPage(user, filter),

    // GraphQL passes this account on as the parent of repaymentsOverTime below, so its shape must
    // suit investmentsOf.
    repaidInvestmentsSummary: (_, { accountSecureId }, { user }) =>
      accountOf(user, accountSecureId),

    // This answer is in whole currency units, unlike the cents used elsewhere: 12345 cents goes
    // out as 123.45.
    investorRepayments: (_, { accountSecureIds, securitySubtypes }, { user }) =>
      repaymentsOf(investmentsOf(accountsOf(user, accountSecureIds), securitySubtypes)).map(
        ({ id, at, cents, principalCents, investment }) => ({
          transactionId: id,
          repaidAt: at,
          totalAmount: cents / 100,
          returnOfCapitalAmount: principalCents / 100,
          securitySubtype: investment.security.subtype,
        }),
      ),
  },

  RepaidInvestmentsSummary: {
    repaymentsOverTime: (account, window) =>
      payoutsOverTime(investmentsOf([account], ['LOAN']), window),
  },
};
