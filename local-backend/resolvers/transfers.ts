import { accountOf } from '../world/accounts.ts';
import { pageOf } from './pageOf.ts';
import { transferTargets } from './transferTargets.ts';
import type { Resolvers } from './types.ts';

const TRANSFER_TYPES = { in: 'Deposit', out: 'Withdrawal', internal: 'Account Transfer' };

export const transfersResolvers: Resolvers = {
  Query: {
    fundsTransferTargets: (_, __, { user }) => transferTargets(user),

    fundsTransferList(_, { accountSecureId, paginationAttributes, sortAttributes }, { user }) {
      const only = accountSecureId ? accountOf(user, accountSecureId) : undefined;
      const transfers = user.transfers.filter(({ account }) => !only || account === only);
      if (sortAttributes?.order !== 'ASC') transfers.reverse();
      const { items, paginationMetadata } = pageOf(transfers, paginationAttributes);
      return { fundsTransfers: items, paginationMetadata };
    },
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
