import { accountWithTrustline, trustlinesOf } from '../world/accounts.ts';
import { weeklyTransferInLeftCents } from '../world/figures.ts';
import type { BankAccount } from '../world/types.ts';
import type { Resolvers } from './types.ts';

const connectedTrustlines = (bank: BankAccount) =>
  bank.owner.accounts.flatMap(trustlinesOf).filter(({ bankAccount }) => bankAccount === bank);

export const bankAccountsResolvers: Resolvers = {
  Trustline: {
    account: ({ id }, _, { user }) => accountWithTrustline(user, id),
  },

  DwollaBankAccount: {
    connectedTrustlines,
    weeklyTransferInLeftCents: (bank) => weeklyTransferInLeftCents(bank.owner),
  },

  AlderquayInvestorAccount: { connectedTrustlines },
};
