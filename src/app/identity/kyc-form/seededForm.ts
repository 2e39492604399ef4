import type { AccountFields } from '@/app/frame/accounts/useAccountFields';
import type { KYCForm } from './KYCKeys';

type Profile = Pick<AccountFields, 'firstName' | 'lastName' | 'phoneNumber' | 'address'>;

const ACCOUNT_PARTS: (keyof KYCForm)[][] = [
  ['firstName', 'lastName'],
  ['phoneNumber'],
  ['countryIsoCode', 'address1', 'address2', 'zipcode', 'city', 'addressState'],
];

/** What the account now says otherwise. An address changes as a whole. */
export function changedParts(before: KYCForm, now: KYCForm): Partial<KYCForm> {
  const isChanged = (field: keyof KYCForm) => before[field] !== now[field];
  const fields = ACCOUNT_PARTS.filter((part) => part.some(isChanged)).flat();
  return Object.fromEntries(fields.map((field) => [field, now[field]]));
}

/** The form before any step has written to it. */
export function seededForm({ firstName, lastName, phoneNumber, address }: Profile): KYCForm {
  return {
    firstName: firstName ?? '',
    middleName: '',
    lastName: lastName ?? '',
    phoneNumber: phoneNumber ?? '',
    ssn: '',
    birthMonth: '',
    birthDay: '',
    birthYear: '',
    countryIsoCode: address?.countryIsoCode ?? '',
    address1: address?.address1 ?? '',
    address2: address?.address2 ?? '',
    zipcode: address?.zipcode ?? '',
    city: address?.city ?? '',
    addressState: address?.state ?? '',
    businessName: '',
    ein: '',
    businessClassification: '',
    businessType: '',
    imageType: '',
  };
}
