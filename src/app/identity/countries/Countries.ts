import type { DropdownItem } from '@/app/ui/controls/dropdown/DropdownItem';
import { compareTexts } from '@/app/ui/format/compareTexts';
import { COUNTRY_NAMES } from '@/app/ui/format/countryNames';

type CountryTable = Record<string, { name: string }>;

const UNITED_STATES = { label: 'United States', value: 'US' };
const EXCLUDED_CODES = ['KP', 'IR', 'SY', 'RU', 'VE'];

const countriesList: CountryTable = Object.fromEntries(
  Object.entries(COUNTRY_NAMES).map(([code, name]) => [code, { name }]),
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
