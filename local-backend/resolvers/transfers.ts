/*
 * Answers queries about the user's transfers, hands the two mutations to the world functions, and
 * derives the FundsTransfer fields that are worked out from other fields of the record.
 */
import { pageOf } from '../reports/pageOf.ts';
import { accountOf } from '../world/accounts.ts';
import { daysAgo } from '../world/calendar.ts';
import { isPending, sum } from '../world/figures.ts';
import { createAccountTransfer, createFundsTransfer } from '../world/transfers.ts';
import { transferTargets } from '../world/transferTargets.ts';
import type { Resolvers } from './types.ts';

const TRANSFER_TYPES = { in: 'Deposit', out: 'Withdrawal', internal: 'Account Transfer' };

export const transfersResolvers: Resolvers = {
  Query: {
    amountRecentlyTransferredIn(_, { accountSecureId, numberOfDays }, { user }) {
      // Sums only deposits that are recent enough and still pending. With pending deposits of
      // 10,000 and 5,000 cents and a cleared one of 20,000, the answer is 15,000.
      const onTheirWay = accountOf(user, accountSecureId).ledger.filter(
        ({ kind, at, transfer }) =>
          kind === 'deposit' && at >= daysAgo(numberOfDays) && transfer && isPending(transfer),
      );
      return { pendingTransferCents: sum(onTheirWay, (entry) => entry.cents) };
    },

    fundsTransferTargets: (_, __, { user }) => transferTargets(user),

    // The comparison is strict, so a transfer updated exactly at `from` is left out. Without
    // `from`, all are returned.
    fundsTransfers: (_, { from }, { user }) =>
      user.transfers.filter(({ updatedAt }) => !from || updatedAt > new Date(from)),

    fundsTransferList(_, { accountSecureId, paginationAttributes, sortAttributes }, { user }) {
      const only = accountSecureId ? accountOf(user, accountSecureId) : undefined;
      // Accounts are compared as objects, not by id. The filter also makes a new array, so the
      // reversal below leaves the user's own list in order.
      const transfers = user.transfers.filter(({ account }) => !only || account === only);
      // Anything but 'ASC' gives the reverse of the stored order. This has to happen before
      // paging, or only the entries within a page would be turned round.
      if (sortAttributes?.order !== 'ASC') transfers.reverse();
      const { items, paginationMetadata } = pageOf(transfers, paginationAttributes);
      return { fundsTransfers: items, paginationMetadata };
    },
  },

  Mutation: {
    createVerifiedFundsTransfer: (_, { input }, { user }) => ({
      fundsTransfer: createFundsTransfer(user, input.fundsTransfer),
    }),

    createAccountTransfer: (_, { input }, { user }) => ({
      accountTransfer: createAccountTransfer(user, input.accountTransfer),
    }),
  },

  FundsTransfer: {
    initiatedAt: ({ createdAt }) => createdAt,
    transferType: ({ direction }) => TRANSFER_TYPES[direction],
    fromBankAccountDescriptiveName: ({ fromBankAccount }) => fromBankAccount.descriptiveName,
    toBankAccountDescriptiveName: ({ toBankAccount }) => toBankAccount.descriptiveName,
    friendlyDescription: ({ fromBankAccount, toBankAccount }) =>
      `Transfer from ${fromBankAccount.descriptiveName} to ${toBankAccount.descriptiveName}`,
  },
};
