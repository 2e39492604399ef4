import { accountWithTrustline } from '../world/accounts.ts';
import { annualizedReturn, isRepaid, sum } from '../world/figures.ts';
import { investInAll } from '../world/ledger.ts';
import { securityById } from '../world/securities.ts';
import { nextId } from '../world/users.ts';
import type { Resolvers } from './types.ts';

export const investmentsResolvers: Resolvers = {
  Mutation: {
    placePurchaseOrder(_, { input }, { user, world }) {
      const account = accountWithTrustline(user, input.trustlineId);
      const orders = input.children.map(({ securityId, amountCents }) => ({
        security: securityById(world, securityId),
        cents: amountCents,
      }));
      const children = investInAll(account, orders).map(
        ({ id, security, purchaseAmountCents }) => ({
          id,
          security,
          amountCents: purchaseAmountCents,
        }),
      );
      return { id: nextId(user), children };
    },
  },

  Investment: {
    cancellable: ({ state }) => state === 'PENDING',
    securityId: ({ security }) => security.id,
    securityName: ({ security }) => security.name,
    repaidAmountCents: ({ repayments }) => sum(repayments, (repayment) => repayment.cents),
    actualRate: (investment) => (isRepaid(investment) ? annualizedReturn([investment]) : null),
  },

  InvestmentRepayment: {
    paidAt: ({ at }) => at,
    returnOfCapitalCents: ({ principalCents }) => principalCents,
    totalAmountPaidCents: ({ cents }) => cents,
  },
};
