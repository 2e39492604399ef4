/*
 * Reads and changes the signed-in user's profile. Each mutation makes its checks first and writes
 * last, so a refusal leaves the stored user or address untouched. The activity figures are also
 * used for the onboarding steps.
 */
import { investmentsOf, isPending } from '../world/figures.ts';
import { requireSecondFactor } from '../world/mfaAttempts.ts';
import { found, refuse } from '../world/refuse.ts';
import type { User } from '../world/types.ts';
import { changeUser, requireLongEnough } from '../world/userChanges.ts';
import { fullName } from '../world/users.ts';
import type { Resolvers } from './types.ts';

/**
 * The three groups feed both phone formats: +18045550101 becomes 8045550101 or +1 (804) 555-0101.
 * A number that does not match comes back unchanged from replace.
 */
const US_NUMBER = /^\+1(\d{3})(\d{3})(\d{4})$/;
/**
 * Five digits not starting with 000, with an optional four-digit ending: 00501 and 23220-1234
 * pass, 00012 does not.
 */
const US_ZIP_CODE = /^(?!000)\d{5}(-\d{4})?$/;

export function activityOf({ transfers, accounts }: User) {
  const investments = investmentsOf(accounts);
  return {
    hasPostedFundsTransfers: transfers.some(({ state }) => state === 'POSTED'),
    hasPendingFundsTransfers: transfers.some(isPending),
    hasActiveOrRepaidInvestments: investments.some(({ state }) => state !== 'PENDING'),
    hasPendingPurchaseOrders: investments.some(({ state }) => state === 'PENDING'),
  };
}

export const profileResolvers: Resolvers = {
  Query: {
    fetchUserByClient: (_, __, { user }) => user,
  },

  Mutation: {
    changeUserPassword(_, { input }, { user }) {
      if (input.previousPassword !== user.password) {
        refuse('INVALID_PASSWORD', 'Your current password is incorrect', { status: 401 });
      }
      requireLongEnough(input.newPassword);
      requireSecondFactor(user);
      user.password = input.newPassword;
      return {};
    },

    // The answer is the same for every address, so it cannot tell who has an account.
    requestUserPasswordReset: () => ({}),

    modifyAddress(_, { input }, { user }) {
      // The user and the payment customer each have an address; the id picks which one is changed.
      const address = found(
        [user.address, user.customer.address].find(({ id }) => id === input.address.id),
        'Address',
      );
      // The change is merged over the saved address before checking, so switching only the country
      // to US still tests the saved zipcode. A null one is tested as empty text and fails.
      const { countryIsoCode, zipcode } = { ...address, ...input.address };
      if (countryIsoCode === 'US' && !US_ZIP_CODE.test(zipcode ?? '')) {
        refuse('INVALID_ZIPCODE', 'Zipcode is invalid');
      }
      return { address: Object.assign(address, input.address) };
    },

    updateUser(_, { input }, { user, world }) {
      requireSecondFactor(user);
      changeUser(world, user, input.user);
      return { user };
    },
  },

  User: {
    name: fullName,
    phoneNumber: (user) => user.phoneNumberE164?.replace(US_NUMBER, '$1$2$3'),
    phoneNumberE164Formatted: (user) => user.phoneNumberE164?.replace(US_NUMBER, '+1 ($1) $2-$3'),
    isDwollaBusinessCustomer: (user) => user.customer.category === 'BUSINESS',
    userActivityStatistics: activityOf,
  },
};
