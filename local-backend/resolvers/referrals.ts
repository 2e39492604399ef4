/*
 * Looks up referral codes, the running campaign and the user's own referral results, and opens a
 * referral session from a code.
 */
import { establishReferralSession, referralCodeStatus } from '../world/referralCodes.ts';
import type { Resolvers } from './types.ts';

export const referralsResolvers: Resolvers = {
  Query: {
    referralCodeStatus: (_, { code }, { world }) => referralCodeStatus(world, code),

    currentReferralCampaign: (_, __, { world }) => world.referralCampaign,

    // The user's code serves both as the key and as the last part of the link.
    referralSummaryForCurrentUser: (_, __, { user }) => ({
      key: user.referralCode,
      referralLink: `https://www.example.com/join/${user.referralCode}`,
      pendingReferrals: user.pendingReferrals,
      redeemedRewards: user.redeemedRewards,
    }),
  },

  Mutation: {
    establishReferralSessionForNewUsers: (_, { input }, { user, world }) =>
      establishReferralSession(world, user, input.code),
  },
};
