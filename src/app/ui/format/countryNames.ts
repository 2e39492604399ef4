import isoCountries from 'i18n-iso-countries/langs/en.json';

/** The published list leads with a formal name for these, under which nobody would look. */
const SHORT_NAMES: Record<string, string> = {
  CN: 'China',
  GM: 'Gambia',
  MK: 'North Macedonia',
  PS: 'Palestine',
  TR: 'Türkiye (Turkey)',
  TW: 'Taiwan',
  TZ: 'Tanzania',
  US: 'United States',
};

/** Each country's name, by its two-letter ISO 3166-1 code. */
export const COUNTRY_NAMES: Record<string, string> = Object.fromEntries(
  Object.entries(isoCountries.countries).map(([code, names]) => [
    code,
    SHORT_NAMES[code] ?? [names].flat()[0] ?? code,
  ]),
);
