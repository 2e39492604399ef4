/** The fields of the KYC form. Most are also the names of the backend's input. */
export const KYCKeys = {
  LegalFirstName: 'firstName',
  LegalMiddleName: 'middleName',
  LegalLastName: 'lastName',
  PhoneNumber: 'phoneNumber',
  SSN: 'ssn',
  BirthMonth: 'birthMonth',
  BirthDay: 'birthDay',
  BirthYear: 'birthYear',
  CountryIsoCode: 'countryIsoCode',
  Address: 'address1',
  Apartment: 'address2',
  ZipCode: 'zipcode',
  City: 'city',
  State: 'addressState',
  BusinessName: 'businessName',
  BusinessEin: 'ein',
  BusinessClassification: 'businessClassification',
  BusinessType: 'businessType',
  ImageType: 'imageType',
} as const;

/** Every value is a text, exactly as a step's own form held it. */
export type KYCForm = Record<(typeof KYCKeys)[keyof typeof KYCKeys], string>;
