import { screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { renderUi } from '@/testing/renderUi';
import { UNITED_STATES } from './PhoneCountry';
import { PhoneNumberInput } from './PhoneNumberInput';
import { countryByCode, readInternationalNumber } from './phoneNumbers';

test.each([
  ['+12015550123', 'US', '(201) 555-0123'],
  ['+1(555) 555-0123', 'US', '(555) 555-0123'],
  ['+1 416 555 0123', 'CA', '(416) 555-0123'],
  ['+44 020 7946 0958', 'GB', '20 7946 0958'],
  ['+390212345678', 'IT', '02 1234 5678'],
  ['\u202a+44 20 7946 0958\u202c', 'GB', '20 7946 0958'],
  ['2015550123', undefined, undefined],
  ['+999', undefined, undefined],
  [null, undefined, undefined],
])('%s is a number of %s: %s', (text, cca2, phoneNumber) => {
  const entry = readInternationalNumber(text);
  expect([entry?.country.cca2, entry?.phoneNumber]).toEqual([cca2, phoneNumber]);
});

test('finds a country by its code in either case', () => {
  expect(countryByCode('ca')).toEqual({
    name: 'Canada',
    cca2: 'CA',
    flag: '🇨🇦',
    callingCode: '+1',
  });
  expect(countryByCode('ZZ')).toBeUndefined();
});

function Example() {
  const [country, setCountry] = useState(UNITED_STATES);
  const [number, setNumber] = useState('');
  return (
    <PhoneNumberInput
      value={number}
      onChangePhoneNumber={setNumber}
      selectedCountry={country}
      onChangeSelectedCountry={setCountry}
    />
  );
}

test('groups the number for the country, whether that is picked or pasted', async () => {
  await PhoneNumberInput.preload();
  await renderUi(<Example />);
  const field = screen.getByLabelText('Phone number');

  await userEvent.type(field, '120794609589');
  expect(field).toHaveDisplayValue('(207) 946-0958');

  await userEvent.press(screen.getByRole('button', { name: 'Country, United States' }));
  await userEvent.paste(screen.getByLabelText('Search'), 'kingdom');
  await userEvent.press(screen.getByRole('radio'));
  expect(screen.getByText('+44')).toBeOnTheScreen();
  expect(field).toHaveDisplayValue('20 7946 0958');

  await userEvent.clear(field);
  await userEvent.type(field, '+4915112345678');
  expect(screen.getByText('+49')).toBeOnTheScreen();
  expect(field).toHaveDisplayValue('1511 2345678');

  await userEvent.paste(field, '+1 (201) 555-0123');
  expect(screen.getByText('+1')).toBeOnTheScreen();
  expect(field).toHaveDisplayValue('(201) 555-0123');
});
