import { addressSchema } from './addressSchema';

const VALID = {
  countryIsoCode: 'US',
  address1: '48 Wharf Street',
  address2: '',
  zipcode: '23220',
  city: 'Richmond',
  addressState: 'VA',
};

test.each([
  [{ zipcode: '02 1', addressState: 'CZ', countryIsoCode: 'CA' }, undefined],
  [{ countryIsoCode: '' }, 'Required'],
  [{ zipcode: '23220-1234' }, 'Must be a number'],
  [{ zipcode: ' ' }, 'Must be a number'],
  [{ addressState: '' }, 'Required'],
  [{ addressState: 'va' }, 'Must be a valid state abbreviation'],
])('an address with %j says %s', (changes, message) => {
  const { error } = addressSchema.safeParse({ ...VALID, ...changes });
  expect(error?.issues[0]?.message).toBe(message);
});
