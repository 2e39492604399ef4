import type { KycState } from '../generated/schema.ts';
import { later } from './progress.ts';
import type { User, UserDetails } from './types.ts';

const RECORDS_PER_USER = 100_000;

/** Each user numbers their own records, so ids do not depend on who was seeded first. */
export function nextId(user: User): string {
  user.recordCount += 1;
  return recordId(user.id, user.recordCount);
}

const recordId = (userId: string, count: number) =>
  String(Number(userId) * RECORDS_PER_USER + count);

/** Someone who has only just registered, unless `details` say more. */
export function createUser(id: string, details: UserDetails): User {
  const createdAt = details.createdAt ?? new Date();
  const user: User = {
    id,
    uuid: `00000000-0000-4000-8000-${id.padStart(12, '0')}`,
    phoneNumberE164: null,
    wrongPasswords: 0,
    signatureKeys: new Map(),
    isLocked: false,
    isStaff: false,
    isOnboarding: true,
    accredited: false,
    emailVerified: false,
    smsVerified: false,
    mfaEnabled: false,
    mfaAttempts: [],
    kycState: 'ACTIVE_HAS_NOT_COMPLETED_KYC',
    address: { id: recordId(id, 1) },
    customer: {
      __typename: 'DwollaCustomer',
      id: recordId(id, 2),
      category: 'UNSPECIFIED',
      address: { id: recordId(id, 3) },
      get owner() {
        return user;
      },
    },
    recordCount: 3,
    accounts: [],
    primaryAccountSecureId: null,
    transfers: [],
    schedules: [],
    uiInteractions: [],
    termsAcceptances: [],
    pushConfiguration: null,
    affiliateEvents: [],
    referralCode: `${details.firstName.toLowerCase().replace(/[^a-z]/g, '')}${id}`,
    pendingReferrals: [],
    redeemedRewards: [],
    taxPayers: [],
    pdfDocuments: [],
    upcoming: [],
    createdAt,
    updatedAt: createdAt,
    ...details,
  };
  return user;
}

export const fullName = (user: User) => `${user.firstName} ${user.lastName}`;

export const hasCompletedKyc = (user: User) => user.kycState === 'ACTIVE_HAS_COMPLETED_KYC';

/** Leaves the user pending until the check ends with `outcome`. */
export function startIdentityCheck(user: User, outcome: KycState, seconds = 4) {
  user.kycState = 'PENDING';
  later(user, seconds, () => {
    if (user.kycState === 'PENDING') user.kycState = outcome;
  });
}

export function hasContact(
  user: User,
  { email, phoneNumber }: { email?: string | null; phoneNumber?: string | null },
): boolean {
  if (email) return user.email?.toLowerCase() === email.toLowerCase();
  const digits = phoneNumber?.replace(/\D/g, '');
  return user.phoneNumberE164 === `+${digits}` || user.phoneNumberE164 === `+1${digits}`;
}
