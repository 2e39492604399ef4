/*
 * Serves the index product, the daily disbursement groups and the acceptance of their terms. The
 * index query returns one cohort shared by the whole world, while the investments nested under it
 * are the signed-in user's own. Lists are built in full and then cut by pageOf.
 */
import { corbelDisbursementDays } from '../reports/corbelDisbursements.ts';
import { pageOf } from '../reports/pageOf.ts';
import { accountOf, accountsOf } from '../world/accounts.ts';
import { acceptCorbelTerms } from '../world/corbelTerms.ts';
import { investmentsOf } from '../world/figures.ts';
import { found } from '../world/refuse.ts';
import type { User } from '../world/types.ts';
import { offering } from './loans.ts';
import type { Resolvers } from './types.ts';

/**
 * Both index fields below use this, so the plain list and the paged one hold the same investments.
 */
const indexInvestments = (user: User, accountSecureIds?: string[] | null) =>
  investmentsOf(accountsOf(user, accountSecureIds), ['JUNIPER_INDEX_COHORT']);

export const productsResolvers: Resolvers = {
  Query: {
    juniperIndex: (_, __, { world }) => world.indexCohort,

    dailyCorbelDisbursementGroupCollection(_, { accountSecureId, pagination }, { user }) {
      const days = corbelDisbursementDays(accountOf(user, accountSecureId));
      // The items paged are days, so the page size limits days and not single disbursements.
      const { items, paginationMetadata } = pageOf(days, pagination);
      return { dailyCorbelDisbursementGroups: items, paginationMetadata };
    },
  },

  Mutation: {
    acceptCorbelParticipation(_, { input }, { user }) {
      const account = accountOf(user, input.accountSecureId);
      // An account without this configuration is refused here, before any terms are accepted.
      const accountConfig = found(account.autoInvestorAccountConfig, 'Automatic investor account');
      // Only this pause reason is lifted by accepting; an account paused for another reason stays
      // paused.
      if (accountConfig.adminPauseReason === 'DEFAULT_STRATEGY_UNAVAILABLE') {
        // The stored configuration is changed in place, so the response below already shows it
        // running.
        Object.assign(accountConfig, { adminPauseReason: 'NONE', paused: false });
      }
      return { termsAndConditionsAcceptance: acceptCorbelTerms(account), accountConfig };
    },
  },

  JuniperIndex: {
    targetReturn: ({ rate }) => rate,
    totalAmountInvestedCents: ({ soldCents }) => soldCents,
    investmentPurchaseMetadata: offering.investmentPurchaseMetadata,
    investments: (_, { accountSecureIds }, { user }) => indexInvestments(user, accountSecureIds),

    investmentCollection(_, { accountSecureIds, pagination }, { user }) {
      const { items, paginationMetadata } = pageOf(
        indexInvestments(user, accountSecureIds),
        pagination,
      );
      return { investments: items, paginationMetadata };
    },
  },
};
