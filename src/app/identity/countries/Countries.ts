import isoCountries from 'i18n-iso-countries/langs/en.json';
import type { DropdownItem } from '@/app/ui/controls/dropdown/DropdownItem';
import { compareTexts } from '@/app/ui/format/compareTexts';

type CountryTable = Record<string, { name: string }>;

const UNITED_STATES = { label: 'United States', value: 'US' };
const EXCLUDED_CODES = ['KP', 'IR', 'SY', 'RU', 'VE'];

/** The published list leads with a formal name for these, under which nobody would look. */
const SHORT_NAMES: Record<string, string> = {
  CN: 'China',
  GM: 'Gambia',
  MK: 'North Macedonia',
  PS: 'Palestine',
  TW: 'Taiwan',
  TZ: 'Tanzania',
  US: UNITED_STATES.label,
};

const countriesList: CountryTable = Object.fromEntries(
  Object.entries(isoCountries.countries).map(([code, names]) => [
    code,
    { name: SHORT_NAMES[code] ?? [names].flat()[0] ?? code },
  ]),
);

function formatCountriesForDropDown(table: CountryTable): DropdownItem[] {
  const others = Object.entries(table)
    .map(([code, { name }]) => ({ label: name, value: code }))
    .filter(({ value }) => value !== UNITED_STATES.value && !EXCLUDED_CODES.includes(value))
    .sort((a, b) => compareTexts(a.label, b.label));
  return [UNITED_STATES, ...others];
}

export const Countries = {
  countriesList,
  /** The United States first, then by name every other country that investors may live in. */
  dropDownItems: formatCountriesForDropDown(countriesList),
  getName: (code: string) => countriesList[code]?.name ?? '',
};
