import { initialPhoneValues, phoneInput } from './phoneForm';

test.each([
  ['+44 20 7946 0958', null, 'US', 'GB', '+442079460958'],
  ['+1 (804) 555-0199', '8045550199', 'DE', 'US', '+18045550199'],
  [null, '416-555-0199', 'CA', 'CA', '+14165550199'],
  [null, '8045550199', 'ZZ', 'US', '+18045550199'],
])(
  '%s or %s, at home in %s, opens in %s and is sent as %s',
  (phoneNumberE164Formatted, phoneNumber, countryIsoCode, country, sent) => {
    const values = initialPhoneValues({ phoneNumberE164Formatted, phoneNumber, countryIsoCode });

    expect(values.country.cca2).toBe(country);
    expect(phoneInput(values).phoneNumberE164).toBe(sent);
  },
);
