/*
 * Registers new users and reports how far each has come through the first steps. Progress is
 * derived on each request from the user's fields and the activity figures shared with the profile,
 * so no separate progress record has to be kept in step.
 */
import { jwtRecord } from '../server/tokens.ts';
import { byId } from '../world/refuse.ts';
import { registerUser } from '../world/signUp.ts';
import { activityOf } from './profile.ts';
import type { Resolvers } from './types.ts';

/**
 * Completion wins over progress: a user with one posted and one pending transfer gets COMPLETE,
 * and one with only a pending transfer gets IN_PROGRESS.
 */
function step(isComplete: unknown, isInProgress = false) {
  if (isComplete) return 'COMPLETE';
  return isInProgress ? 'IN_PROGRESS' : 'NOT_STARTED';
}

export const onboardingResolvers: Resolvers = {
  Query: {
    onboardingNextSteps(_, __, { user }) {
      const activity = activityOf(user);
      return {
        emailVerified: step(user.emailVerified),
        smsVerified: step(user.smsVerified),
        countryZipProvided: step(user.address.countryIsoCode && user.address.zipcode),
        addedFunds: step(activity.hasPostedFundsTransfers, activity.hasPendingFundsTransfers),
        madeInvestment: step(
          activity.hasActiveOrRepaidInvestments,
          activity.hasPendingPurchaseOrders,
        ),
      };
    },
  },

  Mutation: {
    registerOnboardingUser(_, { input }, { world }) {
      const user = registerUser(world, input);
      return { user, jwt: jwtRecord('user', user.id).jwt };
    },

    modifyAccreditation(_, { input }, { user }) {
      // Searching a list of one means that only the signed-in user's own id is accepted.
      byId([user], input.id, 'User').accredited = input.accredited;
      return {};
    },
  },
};
