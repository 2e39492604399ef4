import type { Resolvers } from './types.ts';

export const referralsResolvers: Resolvers = {
  Query: {
    currentReferralCampaign: (_, __, { world }) => world.referralCampaign,

    referralSummaryForCurrentUser: (_, __, { user }) => ({
      key: user.referralCode,
      referralLink: `https://www.example.com/join/${user.referralCode}`,
      pendingReferrals: user.pendingReferrals,
      redeemedRewards: user.redeemedRewards,
    }),
  },
};
