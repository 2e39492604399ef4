import type { TaxPayerAttributes } from '@/app/api/generated/operations';
import type { TaxPayer, User } from '@/app/api/records';
import { digitsOf } from '@/app/ui/inputs/text/digitsOf';
import { AppConstants } from '@/app/vocabulary';
import { isStored } from './taxNumbers';

export const FilingType = { Individual: 'Individual', Business: 'Business' } as const;
type FilingType = (typeof FilingType)[keyof typeof FilingType];

export type TaxPayerValues = ReturnType<typeof startingValues>;
export type TaxInformationField = keyof TaxPayerValues;

type Profile = Pick<User, 'firstName' | 'lastName' | 'address'>;

/** The tax payer's details, with the user's own wherever it has none. */
export function startingValues(payer: Partial<TaxPayer> | null, profile: Profile | null) {
  const home = profile?.address;
  // The apartment of the user's home does not belong to the tax payer's own street address.
  const homeAddress2 = payer?.address1 ? null : home?.address2;
  const filingType: FilingType = payer?.businessAccount
    ? FilingType.Business
    : FilingType.Individual;

  return {
    firstName: payer?.firstName || profile?.firstName || '',
    lastName: payer?.lastName || profile?.lastName || '',
    address1: payer?.address1 || home?.address1 || '',
    address2: payer?.address2 || homeAddress2 || '',
    city: payer?.city || home?.city || '',
    state: payer?.state || home?.state || '',
    zipCode: payer?.zipcode || home?.zipcode || '',
    filingType,
    socialSecurityNumber: payer?.obfuscatedSsn ?? '',
    ein: payer?.obfuscatedEin ?? '',
    businessName: payer?.businessName ?? '',
  };
}

/** A tax number is sent only when it is new: without one, the backend keeps the one it holds. */
export function taxPayerAttributes(
  { zipCode, filingType, socialSecurityNumber, ein, businessName, ...identity }: TaxPayerValues,
  payer: Partial<TaxPayer> | null,
): TaxPayerAttributes {
  const shared = { ...identity, zipcode: zipCode, country: AppConstants.COUNTRY_CODE };

  if (filingType === FilingType.Business) {
    const newEin = newDigits(ein, payer?.obfuscatedEin);
    return { ...shared, businessAccount: true, businessName, ...(newEin && { ein: newEin }) };
  }
  const ssn = newDigits(socialSecurityNumber, payer?.obfuscatedSsn);
  return { ...shared, businessAccount: false, ...(ssn && { ssn }) };
}

function newDigits(value: string, stored: string | null | undefined) {
  return isStored(value, stored) ? '' : digitsOf(value);
}
