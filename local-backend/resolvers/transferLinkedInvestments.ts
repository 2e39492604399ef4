/*
 * Resolves transfers that are tied to the purchase of a security, both single ones and recurring
 * schedules. The resolvers find the records that a request names and leave the work to the
 * functions of the world modules. Reading, changing or removing a schedule passes the kind
 * 'investment'.
 */
import { accountOf } from '../world/accounts.ts';
import { invalid } from '../world/refuse.ts';
import {
  createSchedule,
  removeSchedule,
  scheduleById,
  schedulesOf,
  updateSchedule,
} from '../world/schedules.ts';
import { securityById } from '../world/securities.ts';
import { createLinkedTransfer } from '../world/transfers.ts';
import type { Resolvers } from './types.ts';

export const transferLinkedInvestmentsResolvers: Resolvers = {
  Query: {
    recurringFtLinkedInvestmentSchedules: (_, { accountSecureIds }, { user }) =>
      schedulesOf(user, 'investment', accountSecureIds),
  },

  Mutation: {
    createTransferLinkedInvestment(_, { input: { fundsTransfer } }, { user, world }) {
      const security = securityById(world, fundsTransfer.targetSecurityId);
      // The request names the security's type as well as its id, and the two must agree. An id
      // that finds a loan, sent with the type 'Reit', is refused before a transfer is created.
      if (security.__typename !== fundsTransfer.targetSecurityType) {
        invalid('Target security type is invalid');
      }
      return { fundsTransfer: createLinkedTransfer(user, fundsTransfer, security) };
    },

    createRecurringFtLinkedInvestmentSchedule(_, { input }, { user, world }) {
      const schedule = input.recurringTransferScheduleWithTargetSecurity;
      // The account is looked up from the user, the security from the world.
      const account = accountOf(user, input.accountSecureId);
      const security = securityById(world, schedule.targetSecurityId);
      return { recurringTransferSchedule: createSchedule(account, schedule, security) };
    },

    updateRecurringFtLinkedInvestmentSchedule: (_, { input }, { user }) => ({
      recurringTransferSchedule: updateSchedule(
        scheduleById(user, 'investment', input.id),
        input.recurringTransferSchedule,
      ),
    }),

    removeRecurringFtLinkedInvestmentSchedule: (_, { input }, { user }) => ({
      recurringTransferSchedule: removeSchedule(scheduleById(user, 'investment', input.id)),
    }),
  },
};
