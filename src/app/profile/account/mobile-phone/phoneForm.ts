import { z } from 'zod';
import { UNITED_STATES, type PhoneCountry } from '@/app/ui/inputs/phone/PhoneCountry';
import { countryByCode, readInternationalNumber } from '@/app/ui/inputs/phone/phoneNumbers';
import { digitsOf } from '@/app/ui/inputs/text/digitsOf';

export const phoneSchema = z.object({
  phoneNumber: z.string().min(1, 'Can not be blank'),
  country: z.custom<PhoneCountry>(),
});

export type PhoneValues = z.infer<typeof phoneSchema>;

type StoredPhone = Record<
  'phoneNumber' | 'phoneNumberE164Formatted' | 'countryIsoCode',
  string | null
>;

/** The stored number, in the country that it names, or else in the one where the user lives. */
export function initialPhoneValues(stored: StoredPhone): PhoneValues {
  return (
    readInternationalNumber(stored.phoneNumberE164Formatted) ?? {
      phoneNumber: stored.phoneNumber ?? '',
      country: countryByCode(stored.countryIsoCode) ?? UNITED_STATES,
    }
  );
}

export function phoneInput({ phoneNumber, country }: PhoneValues) {
  return { phoneNumber, phoneNumberE164: `+${digitsOf(country.callingCode + phoneNumber)}` };
}

export const canBeVerified = (country: PhoneCountry) => country.cca2 === UNITED_STATES.cca2;
