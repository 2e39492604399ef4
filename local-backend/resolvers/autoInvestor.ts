/*
 * Lets a user follow and cancel automatic investment runs, change the settings behind them and
 * accept terms. Runs and settings live on the account, so each resolver first finds the account
 * among the user's own. Cancelling a run also pauses the account's automatic investing, which
 * stays paused until the settings are changed. The helpers at the top decide whether a run can
 * still be cancelled and how its investments are shown.
 */
import { pageOf } from '../reports/pageOf.ts';
import { accountOf } from '../world/accounts.ts';
import { acceptCorbelTerms } from '../world/corbelTerms.ts';
import { sum } from '../world/figures.ts';
import { cancelInvestment } from '../world/ledger.ts';
import { byId, found, invalid, refuse } from '../world/refuse.ts';
import type { AutoInvestorRun, Investment } from '../world/types.ts';
import type { Resolvers } from './types.ts';

/**
 * One investment past PENDING makes the whole run final, as a run is cancelled as a unit. A run
 * without investments counts as cancellable.
 */
const isCancellable = ({ investments }: AutoInvestorRun) =>
  investments.every(({ state }) => state === 'PENDING');

/** A run tells only loans from products, so the Corbel REIT comes as a general security here. */
const asListedInRun = (investment: Investment): Investment =>
  investment.security.__typename === 'Reit'
    ? { ...investment, security: { ...investment.security, __typename: 'GeneralizedSecurity' } }
    : investment;

export const autoInvestorResolvers: Resolvers = {
  Query: {
    termsAndConditionsAcceptances: (_, { accountSecureId, termsType }, { user }) =>
      user.termsAcceptances.filter(
        (acceptance) =>
          termsType.some((type) => type === acceptance.termsAndConditions) &&
          (!accountSecureId || acceptance.accountSecureId === accountSecureId),
      ),

    autoInvestorAccountConfig: (_, { accountSecureId }, { user }) =>
      accountOf(user, accountSecureId).autoInvestorAccountConfig,

    autoInvestorAccountRunCollection(_, { accountId, pagination }, { user }) {
      // Runs are stored oldest first. The copy matters because reverse works in place and would
      // otherwise turn round the account's own list.
      const newestFirst = [...accountOf(user, accountId).runs].reverse();
      const { items, paginationMetadata } = pageOf(newestFirst, pagination);
      return { autoInvestorAccountRuns: items, paginationMetadata };
    },
  },

  AutoInvestorAccountRun: {
    cancellable: isCancellable,
    purchaseOrder: ({ id, investments }) => ({
      id,
      investments: investments.map(asListedInRun),
      amountCents: sum(investments, (investment) => investment.purchaseAmountCents),
    }),
  },

  Mutation: {
    cancelAutoInvestorAccountRun(_, { input }, { user }) {
      // The input names no account, so the run is searched for across all of the user's accounts.
      const run = byId(
        user.accounts.flatMap(({ runs }) => runs),
        input.id,
        'Run',
      );
      // Must come before the cancelling below, so that a refused run keeps all its investments
      // untouched.
      if (!isCancellable(run)) refuse('IMMUTABLE_STATE', 'This run can no longer be cancelled');
      // A run holds no link used here to its account, so the owner is found by looking for the
      // same run object.
      const account = found(
        user.accounts.find(({ runs }) => runs.includes(run)),
        'Account',
      );
      run.investments.forEach(cancelInvestment);
      // Pausing goes with the cancelling. Accounts without automatic settings have nothing to
      // pause.
      if (account.autoInvestorAccountConfig) account.autoInvestorAccountConfig.paused = true;
      return { autoInvestorAccountRun: run };
    },

    recordTermsAndConditionsAcceptance(_, { input }, { user }) {
      // The account id is optional in the input but needed here, so leaving it out is refused as a
      // missing account.
      const account = accountOf(user, found(input.accountSecureId, 'Account'));
      return { termsAndConditionsAcceptance: acceptCorbelTerms(account) };
    },

    setAutoInvestorAccountConfig(_, { input }, { user }) {
      const { cashTarget, paused } = input.accountConfigAttributes;
      const { autoInvestorAccountConfig } = accountOf(user, input.secureId);
      // An account of another kind has no settings to change and is refused here.
      const accountConfig = found(autoInvestorAccountConfig, 'Automatic investor account');
      if (cashTarget && cashTarget < 0) invalid('Cash target cannot be negative');
      // A target of 0 is a real value and is stored, because only null or undefined keeps the old
      // one. The same holds for paused, where false resumes investing.
      accountConfig.cashTarget = cashTarget ?? accountConfig.cashTarget;
      accountConfig.paused = paused ?? accountConfig.paused;
      return { accountConfig };
    },
  },
};
