import type { UpdateDwollaCustomerInput } from '@/app/api/generated/operations';
import { CustomerCategory } from '@/app/vocabulary';
import type { KYCForm } from '../kyc-form/KYCKeys';

/** The backend takes 0 from a user who has no payment customer yet. */
export function customerIdInput(customerId: string | null) {
  return Number.parseInt(customerId ?? '', 10) || 0;
}

/** The backend expects the phone number masked and the birth date as typed. It takes no country. */
export function verifiedCustomerInput(
  form: KYCForm,
  category: CustomerCategory,
  customerId: string | null,
): UpdateDwollaCustomerInput {
  const { businessClassification, businessName, businessType, ein } = form;
  const business = { businessClassification, businessName, businessType, ein };

  return {
    dwollaCustomerInput: {
      id: customerIdInput(customerId),
      category,
      firstName: form.firstName,
      middleName: form.middleName,
      lastName: form.lastName,
      phoneNumber: form.phoneNumber,
      ssn: form.ssn.replaceAll('-', ''),
      dob: `${form.birthMonth}/${form.birthDay}/${form.birthYear}`,
      address1: form.address1,
      address2: form.address2,
      zipcode: form.zipcode,
      city: form.city,
      addressState: form.addressState.toUpperCase(),
      ...(category === CustomerCategory.Business && business),
    },
    updateUserAndUserAddress: true,
    upgradeDwollaCustomerToVerified: true,
  };
}
