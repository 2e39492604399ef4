/*
 * Creates, changes, lists and removes an investor's recurring transfers. Changes and removals
 * first find the schedule through the signed-in user and the kind 'transfer', then pass it to the
 * function that acts on it; creation starts from an account instead. The remaining fields are
 * derived from the stored schedule when asked for.
 */
import { accountOf } from '../world/accounts.ts';
import { nextRunDay } from '../world/nextRunDay.ts';
import {
  createSchedule,
  removeSchedule,
  scheduleById,
  schedulesOf,
  updateSchedule,
} from '../world/schedules.ts';
import type { Resolvers } from './types.ts';

export const recurringTransfersResolvers: Resolvers = {
  Query: {
    recurringTransferSchedules: (_, { accountSecureIds }, { user }) =>
      schedulesOf(user, 'transfer', accountSecureIds),
  },

  Mutation: {
    createRecurringTransferSchedule(_, { input }, { user }) {
      const account = accountOf(user, input.accountSecureId);
      return {
        recurringTransferSchedule: createSchedule(account, input.recurringTransferSchedule),
      };
    },

    updateRecurringTransferSchedule: (_, { input }, { user }) => ({
      recurringTransferSchedule: updateSchedule(
        scheduleById(user, 'transfer', input.id),
        input.recurringTransferSchedule,
      ),
    }),

    removeRecurringTransferSchedule: (_, { input }, { user }) => ({
      recurringTransferSchedule: removeSchedule(scheduleById(user, 'transfer', input.id)),
    }),
  },

  RecurringTransferSchedule: {
    user: ({ account }) => account.owner,
    // The next day is worked out on each read, so an edited schedule needs no stored date updated.
    nextTransferOn: (schedule) => nextRunDay(schedule),
    // A schedule without a target security gives undefined for both target fields, which GraphQL
    // returns as null.
    targetSecurityType: ({ targetSecurity }) => targetSecurity?.__typename,
    targetSecurityDisplayName: ({ targetSecurity }) => targetSecurity?.name,
  },
};
