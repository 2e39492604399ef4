import { accountsOf } from '../world/accounts.ts';
import { investmentsOf, repaymentsOf } from '../world/figures.ts';
import type { Resolvers } from './types.ts';

export const earningsResolvers: Resolvers = {
  Query: {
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
};
