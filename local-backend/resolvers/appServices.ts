/*
 * Serves the small per-user services around the app: configuration values, a support chat digest,
 * recorded interactions, affiliate events and push preferences. Apart from the configuration,
 * which belongs to the world, everything is read from and written to the signed-in user. Push
 * preferences have to be created before they can be updated, and can be created once.
 */
import { createHash } from 'node:crypto';
import { accountOf } from '../world/accounts.ts';
import { found, refuse } from '../world/refuse.ts';
import { recordUiInteraction } from '../world/uiInteractions.ts';
import { nextId } from '../world/users.ts';
import type { Resolvers } from './types.ts';

export const appServicesResolvers: Resolvers = {
  Query: {
    configuration: (_, { key }, { world }) => world.configuration[key],

    // The same user and operating system give the same digest each time, since it hashes nothing
    // but those two.
    intercomDigest: (_, { operatingSystem }, { user }) =>
      createHash('sha256').update(`${operatingSystem} ${user.uuid}`).digest('hex'),

    // An empty list of interactions matches nothing. Without an account id, records match
    // whichever account they belong to, or none.
    uiInteractions: (_, { accountSecureId, interactions }, { user }) =>
      user.uiInteractions.filter(
        (record) =>
          interactions.some((name) => name === record.interaction) &&
          (!accountSecureId || record.accountSecureId === accountSecureId),
      ),

    pushNotificationSubscriptionConfigurationForCurrentUser: (_, __, { user }) =>
      user.pushConfiguration,
  },

  Mutation: {
    recordUiInteraction(_, { input }, { user }) {
      // The account is looked up before anything is recorded, and an interaction without an
      // account id is stored with null.
      const account = input.accountSecureId ? accountOf(user, input.accountSecureId) : null;
      return { uiInteraction: recordUiInteraction(user, input.interaction, account) };
    },

    recordAffiliateEvent(_, { input }, { user }) {
      // Just the event's name is kept. The id in the answer is made for the reply and isn't stored
      // with it.
      user.affiliateEvents.push(input.affiliateEvent.name);
      return { affiliateEvent: { id: nextId(user) } };
    },

    createPushNotificationSubscriptionConfiguration(_, { input }, { user }) {
      if (user.pushConfiguration) {
        refuse(
          'USER_ALREADY_HAS_PUSH_NOTIFICATION_SUBSCRIPTION_CONFIGURATION',
          'Push notification preferences already exist',
        );
      }
      user.pushConfiguration = {
        id: nextId(user),
        ...input.pushNotificationSubscriptionConfiguration,
      };
      return { pushNotificationSubscriptionConfiguration: user.pushConfiguration };
    },

    updatePushNotificationSubscriptionConfiguration(_, { input }, { user }) {
      // Merges the input over the existing preferences, so fields left out keep their values and
      // the id survives.
      user.pushConfiguration = {
        ...found(user.pushConfiguration, 'Push notification preferences'),
        ...input.pushNotificationSubscriptionConfiguration,
      };
      return { pushNotificationSubscriptionConfiguration: user.pushConfiguration };
    },
  },
};
