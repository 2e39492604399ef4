/*
 * Lets an investor preview and buy loans by strategy, place orders, cancel a purchase and browse
 * purchases by day. Purchases go through investInAll, which takes an account and a list of
 * securities with cents; strategies fill that list from pickLoans, and purchase orders from the
 * request. The preview and the strategy purchase share pickLoans and the same grades.
 */
import { dailyInvestments } from '../reports/dailyInvestments.ts';
import { pageOf } from '../reports/pageOf.ts';
import { accountOf, accountWithTrustline } from '../world/accounts.ts';
import { annualizedReturn, investmentsOf, isRepaid, sum } from '../world/figures.ts';
import { cancelInvestment, investInAll } from '../world/ledger.ts';
import { byId, invalid, refuse } from '../world/refuse.ts';
import { securityById } from '../world/securities.ts';
import { LOAN_UNIT_CENTS, pickLoans, STRATEGY_GRADES } from '../world/strategies.ts';
import { nextId } from '../world/users.ts';
import type { Resolvers } from './types.ts';

export const investmentsResolvers: Resolvers = {
  Query: {
    predefinedInvestmentStrategies(_, { accountSecureId, amountCents }, { user, world }) {
      // The returned account is not used: the picks below depend only on the world, the grades and
      // the amount.
      accountOf(user, accountSecureId);
      return Object.entries(STRATEGY_GRADES).map(([name, grades]) => ({
        name: name.toLowerCase(),
        filters: { grades },
        pickedLoans: pickLoans(world, grades, amountCents).map(({ security, cents }) => ({
          loan: security,
          investingAmountCents: cents,
        })),
      }));
    },

    dailyInvestmentGroupCollection(_, { accountSecureId, pagination, ...filter }, { user }) {
      // A missing securityTypes list keeps every type, while an empty list keeps none, because
      // includes then answers false.
      const bought = investmentsOf(
        [accountOf(user, accountSecureId)],
        filter.securitySubtypes,
      ).filter(({ security }) => filter.securityTypes?.includes(security.type) ?? true);
      // Grouping comes before paging, so a page counts days and not purchases: ten purchases over
      // three days make three items, and no day is split between pages.
      const { items, paginationMetadata } = pageOf(dailyInvestments(bought), pagination);
      return { dailyInvestmentGroups: items, paginationMetadata };
    },
  },

  Mutation: {
    schedulePredefinedInvestmentStrategy(_, { input }, { user, world }) {
      const { accountSecureId, strategy, amountCents } = input;
      const account = accountOf(user, accountSecureId);
      // Zero needs its own test because it leaves no remainder. With the $10 unit of the message,
      // 2500 cents leaves 500 and is refused.
      if (amountCents <= 0 || amountCents % LOAN_UNIT_CENTS !== 0) {
        invalid('Amount must be a multiple of $10');
      }
      const orders = pickLoans(world, STRATEGY_GRADES[strategy], amountCents);
      // This has to come before investInAll, or a purchase marked COMPLETED would be returned with
      // nothing bought.
      if (orders.length === 0) refuse('UNPROCESSABLE_ENTITY', 'No loans match this strategy');
      investInAll(account, orders);
      const purchase = { id: nextId(user), state: 'COMPLETED', strategy, fundsTransfers: [] };
      return { scheduledPredefinedInvestmentStrategy: purchase };
    },

    cancelInvestment(_, { input }, { user }) {
      // The search covers only the user's own accounts, so the id of someone else's investment is
      // not found.
      const investment = byId(investmentsOf(user.accounts), input.id, 'Investment');
      cancelInvestment(investment);
      return { investment };
    },

    placePurchaseOrder(_, { input }, { user, world }) {
      const account = accountWithTrustline(user, input.trustlineId);
      // Each security is looked up before investInAll starts, so a failed lookup stops the order
      // before anything is bought.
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
    // The rate is null until the investment is repaid.
    actualRate: (investment) => (isRepaid(investment) ? annualizedReturn([investment]) : null),
  },

  InvestmentRepayment: {
    paidAt: ({ at }) => at,
    returnOfCapitalCents: ({ principalCents }) => principalCents,
    totalAmountPaidCents: ({ cents }) => cents,
  },
};
