import type { User } from '@/app/api/records';
import { AppConstants } from '@/app/vocabulary';

export function fullName(firstName: string | null, lastName: string | null) {
  return [firstName, lastName].filter(Boolean).join(' ').trim();
}

function addressFields(address: User['address'] | undefined) {
  const countryIsoCode = address?.countryIsoCode ?? null;
  const isInternationalInvestor = Boolean(countryIsoCode) && countryIsoCode !== 'US';
  const isComplete =
    address?.state && address.zipcode && address.zipcode !== AppConstants.PLACEHOLDER_ZIP_CODE;

  return {
    address: address ?? null,
    userAddressId: address?.id ?? null,
    countryIsoCode,
    isInternationalInvestor,
    /** False only for a US address that is known to be incomplete. */
    hasStateAndZipCode: isInternationalInvestor || !address || Boolean(isComplete),
  };
}

function activityFields(activity: User['userActivityStatistics'] | undefined) {
  return {
    hasPostedFundsTransfers: activity?.hasPostedFundsTransfers ?? false,
    hasPendingFundsTransfers: activity?.hasPendingFundsTransfers ?? false,
    hasActiveOrRepaidInvestments: activity?.hasActiveOrRepaidInvestments ?? false,
    hasPendingPurchaseOrders: activity?.hasPendingPurchaseOrders ?? false,
  };
}

export function userFields(user: User | null) {
  const createdAt = Date.parse(user?.createdAt ?? '');

  return {
    user,
    userId: user?.id ?? null,
    uuid: user?.uuid ?? null,
    firstName: user?.firstName ?? null,
    lastName: user?.lastName ?? null,
    email: user?.email ?? null,
    phoneNumber: user?.phoneNumber ?? null,
    phoneNumberE164: user?.phoneNumberE164 ?? null,
    phoneNumberE164Formatted: user?.phoneNumberE164Formatted ?? null,
    accredited: user?.accredited ?? false,
    isMfaEnabled: user?.mfaEnabled ?? false,
    isDwollaBusinessCustomer: user?.isDwollaBusinessCustomer ?? false,
    isOnboarding: user?.isOnboarding ?? false,
    createdAt: Number.isNaN(createdAt) ? null : new Date(createdAt),
    /** Undefined until the user has loaded; null for a user who has no state. */
    kycState: user ? (user.kycState ?? null) : undefined,
    ...addressFields(user?.address),
    ...activityFields(user?.userActivityStatistics),
  };
}
