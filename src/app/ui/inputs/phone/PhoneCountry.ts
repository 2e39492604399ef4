export interface PhoneCountry {
  name: string;
  /** The two-letter ISO 3166-1 code. */
  cca2: string;
  flag: string;
  /** With its plus sign: "+1". */
  callingCode: string;
}

export const UNITED_STATES: PhoneCountry = {
  name: 'United States',
  cca2: 'US',
  flag: '🇺🇸',
  callingCode: '+1',
};
