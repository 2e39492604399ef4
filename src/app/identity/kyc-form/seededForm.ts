import type { AccountFields } from '@/app/frame/accounts/useAccountFields';
import type { KYCForm } from './KYCKeys';

type Profile = Pick<AccountFields, 'firstName' | 'lastName' | 'phoneNumber' | 'address'>;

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
