/*
 * Reports an investor's balances over time and pages through the ledger. The summary query returns
 * only the accounts, which become the parent of the nested resolvers, and these compute each
 * series with overTime by asking for the figures at the end of each step. The history merges the
 * ledgers of the chosen accounts and orders them by cursor.
 */
import { customSummary } from '../reports/customSummary.ts';
import { overTime } from '../reports/overTime.ts';
import { accountsOf } from '../world/accounts.ts';
import { cashCents, investmentsOf, isPending, moneyAtWorkCents, sum } from '../world/figures.ts';
import type { LedgerEntry } from '../world/types.ts';
import type { Resolvers } from './types.ts';

const DEFAULT_PAGE_SIZE = 25;

/** Sorts as the entries do, so a cursor stays good when newer ones arrive or its own is undone. */
const cursorOf = ({ at, id }: LedgerEntry) => `${at.getTime()}-${id.padStart(12, '0')}`;

function asTransaction({ id, kind, at, cents, description, transfer, investment }: LedgerEntry) {
  // An entry with neither a transfer nor an investment counts as posted.
  const isPosted = !(transfer && isPending(transfer)) && investment?.state !== 'PENDING';
  return {
    __typename: cents < 0 ? 'Debit' : 'Credit',
    id,
    typeName: kind,
    isPosted,
    postedAt: isPosted ? at : null,
    createdAt: at,
    shortDescription: description,
    statementText: description,
    transactionAmountCents: cents,
  };
}

export const portfolioResolvers: Resolvers = {
  Query: {
    multiAccountInvestorActivitySummary: (_, { accountSecureIds }, { user }) =>
      accountsOf(user, accountSecureIds),

    transactionHistory(_, { accountSecureIds, first, after }, { user }) {
      // Cursors compare as text, so ids are padded: at the same instant 000000000009 sorts before
      // 000000000010, where a bare 9 would sort after 10. The strict comparison leaves out the
      // entry whose cursor was given, and filtering must precede the slice.
      const edges = accountsOf(user, accountSecureIds)
        .flatMap((account) => account.ledger)
        .map((entry) => ({ entry, cursor: cursorOf(entry) }))
        .filter(({ cursor }) => !after || cursor < after)
        .sort((one, other) => (one.cursor < other.cursor ? 1 : -1))
        .slice(0, first ?? DEFAULT_PAGE_SIZE);
      return { edges, nodes: edges.map(({ entry }) => asTransaction(entry)) };
    },
  },

  MultiAccountInvestorActivitySummary: {
    moneyAtWorkOverTimeBySubtype(accounts, { securitySubtypes, ...window }) {
      const investments = investmentsOf(accounts, securitySubtypes);
      return overTime(window, (end) => {
        // Both ends are inclusive: an investment repaid exactly at the end of a step is no longer
        // open in it.
        const open = investments.filter(
          ({ purchasedAt, repaidAt }) => purchasedAt <= end && !(repaidAt && repaidAt <= end),
        );
        return { investmentCount: open.length, amountCents: moneyAtWorkCents(open, end) };
      });
    },

    cashBalanceOverTime: (accounts, window) =>
      overTime(window, (end) => ({
        amountCents: sum(accounts, (account) => cashCents(account, end)),
      })),

    customSummary: (accounts, { input }) => customSummary(accounts, input),
  },
};
