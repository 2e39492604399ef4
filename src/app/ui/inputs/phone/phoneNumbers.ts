import { AsYouType, getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/min';
import metadata from 'libphonenumber-js/min/metadata';
import { compareTexts } from '../../format/compareTexts';
import { COUNTRY_NAMES } from '../../format/countryNames';
import { digitsOf } from '../text/digitsOf';
import { formatNorthAmerican } from './formatNorthAmerican';
import { UNITED_STATES, type PhoneCountry } from './PhoneCountry';

const LONGEST_NUMBER_DIGITS = 15;
const FIRST_FLAG_LETTER = 0x1f1e6;

/** A number as the phone field holds it. */
interface PhoneEntry {
  country: PhoneCountry;
  /** The national number, without the calling code. */
  phoneNumber: string;
}

/** The United States first, then the others by name. */
export const PHONE_COUNTRIES = [
  UNITED_STATES,
  ...Object.entries(COUNTRY_NAMES)
    .flatMap(([cca2, name]): PhoneCountry[] => {
      if (cca2 === UNITED_STATES.cca2 || !isSupportedCountry(cca2)) return [];
      return [{ name, cca2, flag: flagOf(cca2), callingCode: `+${getCountryCallingCode(cca2)}` }];
    })
    .sort((a, b) => compareTexts(a.name, b.name)),
];

export function countryByCode(code: string | null | undefined) {
  return PHONE_COUNTRIES.find(({ cca2 }) => cca2 === code?.toUpperCase());
}

/**
 * A phone's contacts put an invisible sign before the plus of a number that is copied from them. No
 * calling code begins with 0.
 */
export const isInternational = (text: string) => /^[^\d+]*\+(?!0)/.test(text);

/** Splits a number that starts with a plus and a calling code; gives nothing for any other text. */
export function readInternationalNumber(text: string | null | undefined): PhoneEntry | undefined {
  if (!text || !isInternational(text)) return undefined;

  const digits = digitsOf(text);
  const reader = new AsYouType();
  reader.input(`+${digits}`);
  const callingCode = reader.getCallingCode();
  if (!callingCode) return undefined;

  // Of the countries that share a calling code, the main one is listed first.
  const country =
    countryByCode(reader.getCountry()) ??
    countryByCode(metadata.country_calling_codes[callingCode]?.[0]);
  const national = digits.slice(callingCode.length);
  return country && { country, phoneNumber: formatNationalNumber(national, country) };
}

/**
 * Groups a number as its country does. A trunk prefix, such as the 0 of a British number, is
 * dropped, because callers put the calling code straight in front of the result.
 */
export function formatNationalNumber(text: string, { callingCode }: PhoneCountry) {
  const digits = digitsOf(text);
  if (callingCode === '+1') return formatNorthAmerican(digits);

  const reader = new AsYouType();
  reader.input(callingCode + digits);
  const national = reader.getNumber()?.nationalNumber ?? digits;
  const whole = (callingCode + national).slice(0, LONGEST_NUMBER_DIGITS + 1);
  return new AsYouType().input(whole).slice(callingCode.length).trim();
}

/** A flag emoji is the country's code written in regional indicator letters. */
function flagOf(cca2: string) {
  const letters = [...cca2].map((letter) => letter.charCodeAt(0) - 'A'.charCodeAt(0));
  return String.fromCodePoint(...letters.map((letter) => FIRST_FLAG_LETTER + letter));
}
