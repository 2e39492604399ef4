/*
 * Looks up securities and works out how much of each can still be bought. The field resolvers in
 * offering are shared by three GraphQL types, so a change there alters them all.
 */
import { accountOf } from '../world/accounts.ts';
import { LARGEST_TRANSFER_CENTS, moneyAtWorkCents } from '../world/figures.ts';
import { isOnOffer, remainingCents, securitiesOf, securityById } from '../world/securities.ts';
import type { Resolvers } from './types.ts';

export const offering: NonNullable<Resolvers['GeneralizedSecurity']> = {
  amountRemainingCents: (security) => remainingCents(security),
  // With a maximum of 50000 cents and 20000 remaining, 30000 has been invested.
  amountInvestedCents: (security) => security.amountMaxInvestmentCents - remainingCents(security),

  // Holdings are matched by object identity, so the parent must be the very object that the
  // investments refer to.
  investmentPurchaseMetadata(security, { accountSecureId }, { user }) {
    const { investments } = accountOf(user, accountSecureId);
    return {
      minimumInvestmentAmountCents: 1000,
      maximumInvestmentAmountCents: Math.min(remainingCents(security), LARGEST_TRANSFER_CENTS),
      moneyAtWorkCents: moneyAtWorkCents(investments.filter((held) => held.security === security)),
    };
  },
};

export const loansResolvers: Resolvers = {
  Query: {
    securityV2: (_, { id }, { world }) => securityById(world, id),
    // No types means all types, but an empty list is truthy and matches nothing.
    securityOfferings: (_, { types }, { world }) =>
      securitiesOf(world).filter(
        (security) => isOnOffer(security) && (!types || types.includes(security.type)),
      ),
  },

  RealEstateLoan: offering,
  Reit: offering,
  GeneralizedSecurity: offering,
};
