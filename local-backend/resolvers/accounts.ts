/*
 * Answers queries about a user's accounts, balances and performance, and sets the primary account.
 * The query resolvers pick accounts from the signed-in user and hand them on as parents, from
 * which the field resolvers compute their figures on request. Nothing computed is kept, so each
 * answer follows the ledger and investments as they stand. The same start page summary serves both
 * the query and the account field.
 */
import type { AccountTypeName } from '../generated/schema.ts';
import { customSummary } from '../reports/customSummary.ts';
import { openLoansBy } from '../reports/openLoansBy.ts';
import { accountOf, trustlinesOf } from '../world/accounts.ts';
import { DAY_MS, daysAgo } from '../world/calendar.ts';
import {
  accruedInterestCents,
  allowedDepositCents,
  annualizedReturn,
  cashCents,
  clearedCents,
  dailyInterestCents,
  investmentsOf,
  isOpen,
  isRepaid,
  moneyAtWorkCents,
  netContributionCents,
  rollUp,
  sum,
  unclearedCents,
} from '../world/figures.ts';
import type { Account, User } from '../world/types.ts';
import type { Resolvers } from './types.ts';

/**
 * No list of types means every account, whereas an empty list matches none.
 */
const accountsOfTypes = (user: User, types?: AccountTypeName[] | null) =>
  user.accounts.filter(({ type }) => !types || types.includes(type));

function startPageSummary(account: Account) {
  const { investments } = account;
  // Accrued interest and interest per second count investments in the state ACTIVE alone, while
  // the lifetime figures below roll up all investments, whatever their state.
  const earning = investments.filter(({ state }) => state === 'ACTIVE');
  const lifetime = rollUp(investments);
  const atWork = moneyAtWorkCents(investments);
  const atWorkBefore = moneyAtWorkCents(investments, daysAgo(30));
  // If 800000 cents were at work thirty days ago and 1000000 are now, the change is 200000 and the
  // percentage 25. With nothing at work back then the percentage is 0, which avoids dividing by
  // zero.
  const change = atWork - atWorkBefore;
  return {
    annualizedReturnOnClosedInvestments: annualizedReturn(investments.filter(isRepaid)),
    investableFundsAmountCents: clearedCents(account),
    lifetimeInterestEarnedAmountCents: lifetime.repaidInterestCents,
    lifetimePrincipalInvestedAmountCents: lifetime.amountCents,
    moneyAtWorkAmountCents: atWork,
    moneyAtWorkAmountCentsChangeLast30Days: change,
    moneyAtWorkPercentChangeLast30Days: atWorkBefore > 0 ? (change / atWorkBefore) * 100 : 0,
    netContributionAmountCents: netContributionCents(account),
    expectedAccruedInterestCents: sum(earning, accruedInterestCents),
    expectedInterestCentsPerSecond: sum(earning, dailyInterestCents) / (DAY_MS / 1000),
  };
}

export const accountsResolvers: Resolvers = {
  Query: {
    account: (_, { id }, { user }) => accountOf(user, id),
    accounts: (_, { types }, { user }) => accountsOfTypes(user, types),
    startPageAccountSummary: (_, { accountSecureId }, { user }) =>
      startPageSummary(accountOf(user, accountSecureId)),

    zazivInvestorProfile(_, __, { user }) {
      // A user without such an account leaves this undefined, and the resolver then returns that
      // instead of balances.
      const [marlow] = accountsOfTypes(user, ['INVESTOR_ZAZIV']);
      return (
        marlow && {
          currentBalanceCents: cashCents(marlow),
          clearedBalanceCents: clearedCents(marlow),
        }
      );
    },
  },

  Mutation: {
    setPrimaryAccount(_, { input }, { user }) {
      // The id is taken from the account that the lookup finds among the user's own, not straight
      // from the input.
      user.primaryAccountSecureId = accountOf(user, input.primaryAccountSecureId).id;
      return { user };
    },
  },

  User: {
    myAccounts: (user, { types }) => accountsOfTypes(user, types),
    // Offers just these two account types as a primary account, so other accounts of the user
    // don't appear in the choice.
    primaryAccountSelectionOptions: (user) =>
      accountsOfTypes(user, ['INVESTOR', 'INVESTOR_AUTO']).map(({ nickname, id }) => ({
        nickname,
        secureId: id,
      })),
  },

  Account: {
    customer: (account) => account.owner.customer,
    trustlines: trustlinesOf,
    // Gives false, not null, when no bank account is linked, and also while a linked one is in any
    // other state.
    connectedToActiveAch: (account) => account.bankTrustline.bankAccount?.state === 'ACTIVE',
    numberOfInvestments: (account) => account.investments.length,
    // Passes the account itself on as the summary's parent. That is why the AccountSummary
    // resolvers below take an account, and why each of their figures is worked out only when asked
    // for.
    summary: (account) => account,
    startPageAccountSummary: startPageSummary,
    // Ledger entries of other kinds don't count, so an account whose entries include no deposit or
    // move still awaits its first transfer.
    isFirstFundsTransfer: (account) =>
      !account.ledger.some(({ kind }) => kind === 'deposit' || kind === 'move'),

    minimumFirstTransferAmountDollars({ type }, _, { world }) {
      // Every type but INVESTOR_AUTO shares the investor setting. The key is built from the kind,
      // as in investor_auto_minimum_first_transfer_amount_dollars, so renaming a configuration key
      // breaks the lookup without an error: a missing key gives 0.
      const kind = type === 'INVESTOR_AUTO' ? 'investor_auto' : 'investor';
      return Number(world.configuration[`${kind}_minimum_first_transfer_amount_dollars`] ?? 0);
    },

    investedLoans(account, { scope }) {
      const held = investmentsOf([account], ['LOAN']).filter(
        scope === 'REPAID' ? isRepaid : isOpen,
      );
      // Several investments can hold the same loan. The set keeps each security object once, so
      // three investments in two loans give a totalCount of 2.
      const nodes = [...new Set(held.map((investment) => investment.security))];
      return { nodes, totalCount: nodes.length };
    },

    // The account number is padded on the left to ten characters: 48213 becomes 0000048213. Longer
    // ids stay whole.
    balance: (account) => ({
      accountNumber: account.unsecureId.padStart(10, '0'),
      balanceCents: cashCents(account),
      clearedBalanceCents: clearedCents(account),
      clearedInternalBalanceCents: clearedCents(account),
      unclearedBalanceCents: unclearedCents(account),
      restrictedBalanceCents: 0,
    }),

    // The deposit allowance is worked out from the owner, not from this account. Money going out
    // is limited to the cleared cash, whereas the balance with pending transfers uses the full
    // cash figure.
    investorBalanceInformation: (account) => ({
      allowedTransferInRemainingAmountCents: allowedDepositCents(account.owner),
      allowedTransferOutRemainingAmountCents: clearedCents(account),
      investibleBalanceCents: clearedCents(account),
      investibleBalanceCentsWithPendingTransfersIn: cashCents(account),
      // A strategy is bought at once, so none ever waits.
      pendingScheduledPredefinedInvestmentStrategyCents: 0,
    }),
  },

  AccountSummary: {
    performanceByGrade: (account) =>
      openLoansBy(account, (loan) => loan.rating).map((row) => ({
        ...row,
        letterGrade: row.group,
      })),
    // Loans without an address or state form a group of their own, whose region is empty.
    openLoansInvestmentsSummaryByGeographicRegion: (account) =>
      openLoansBy(account, (loan) => loan.address?.state).map((row) => ({
        ...row,
        region: row.group,
      })),
    // Covers open investments of every subtype, unlike the repaid summary below, which counts
    // loans alone.
    allOpenInvestmentsSummary: (account) => rollUp(account.investments.filter(isOpen)),
    repaidLoanInvestmentsSummary: (account) =>
      rollUp(investmentsOf([account], ['LOAN']).filter(isRepaid)),
    customSummary: (account, { input }) => customSummary([account], input),
  },
};
