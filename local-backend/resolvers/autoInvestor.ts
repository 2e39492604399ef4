import { accountOf } from '../world/accounts.ts';
import { found, refuse } from '../world/refuse.ts';
import type { Resolvers } from './types.ts';

export const autoInvestorResolvers: Resolvers = {
  Query: {
    autoInvestorAccountConfig: (_, { accountSecureId }, { user }) =>
      accountOf(user, accountSecureId).autoInvestorAccountConfig,
  },

  Mutation: {
    setAutoInvestorAccountConfig(_, { input }, { user }) {
      const { cashTarget, paused } = input.accountConfigAttributes;
      const { autoInvestorAccountConfig } = accountOf(user, input.secureId);
      const accountConfig = found(autoInvestorAccountConfig, 'Automatic investor account');
      if (cashTarget && cashTarget < 0)
        refuse('VALIDATIONS_FAILED', 'Cash target cannot be negative');
      accountConfig.cashTarget = cashTarget ?? accountConfig.cashTarget;
      accountConfig.paused = paused ?? accountConfig.paused;
      return { accountConfig };
    },
  },
};
