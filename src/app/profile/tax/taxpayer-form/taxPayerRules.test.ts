import { editTaxNumber, EIN, SSN } from './taxNumbers';
import { taxPayerSchema } from './taxPayerSchema';
import { startingValues, taxPayerAttributes, type TaxPayerValues } from './taxPayerValues';

const MASK = '***-**-4821';
const payer = {
  firstName: 'Marian',
  lastName: 'Holloway',
  address1: '12 Elm St',
  city: 'Atlanta',
  state: 'GA',
  zipcode: '30308',
  obfuscatedSsn: MASK,
};
const edited = (edits: Partial<TaxPayerValues>) => ({ ...startingValues(payer, null), ...edits });

test.each([
  ['eight digits', SSN, '1234567', '12345678', '12345678'],
  ['the ninth digit', SSN, '12345678', '123456789', '123-45-6789'],
  ['a tenth digit', SSN, '123-45-6789', '123-45-67890', '123-45-67890'],
  ['a backspace', SSN, '123-45-6789', '123-45-678', '12345678'],
  ['a long paste into a filled field', SSN, '12', '12345678901234', '12'],
  ['an EIN', EIN, '', '123456789', '12-3456789'],
  ['a digit after the mask', SSN, MASK, `${MASK}1`, '1'],
  ['the next digit, while the mask is still there', SSN, '1', `12${MASK}`, '12'],
  ['a digit inside the mask', SSN, MASK, '***-**-47821', '7'],
  ['a backspace in the mask', SSN, MASK, '***-**-482', ''],
  ['a paste before the mask', SSN, MASK, `123456789${MASK}`, '123-45-6789'],
  ['a digit over the mask, like its last', SSN, MASK, '1', '1'],
  ['a paste over the mask, with its ending', SSN, MASK, '123-45-4821', '123-45-4821'],
])('typing: %s', (_, kind, current, typed, expected) => {
  expect(editTaxNumber(kind, { typed, current, stored: MASK })).toBe(expected);
});

test.each<[Partial<TaxPayerValues>, object]>([
  [{ ein: '12' }, {}],
  [{ socialSecurityNumber: '' }, { socialSecurityNumber: 'Required' }],
  [{ socialSecurityNumber: '12345678' }, { socialSecurityNumber: 'Invalid SSN' }],
  [{ socialSecurityNumber: '123-45-67890' }, { socialSecurityNumber: 'Invalid SSN' }],
  [
    { filingType: 'Business', socialSecurityNumber: '', city: '' },
    { city: 'Required', businessName: 'Required', ein: 'Required' },
  ],
  [{ filingType: 'Business', businessName: 'Elm LLC', ein: '12' }, { ein: 'Invalid EIN' }],
])('the errors of %j', (edits, expected) => {
  const issues = taxPayerSchema(payer).safeParse(edited(edits)).error?.issues ?? [];
  const firstErrors = issues.reverse().map(({ path, message }) => [path[0], message]);
  expect(Object.fromEntries(firstErrors)).toEqual(expected);
});

test("only the filing type's own number is sent, and never a mask", () => {
  const { obfuscatedSsn, ...identity } = payer;
  const common = { ...identity, address2: '', country: 'USA' };
  const business = { businessName: 'Elm LLC', ein: '12-3456789' };
  const sent = (edits: Partial<TaxPayerValues>) =>
    taxPayerAttributes(edited({ ...business, ...edits }), payer);

  expect(sent({ socialSecurityNumber: obfuscatedSsn })).toStrictEqual({
    ...common,
    businessAccount: false,
  });
  expect(sent({ socialSecurityNumber: '123-45-6789', filingType: 'Business' })).toStrictEqual({
    ...common,
    businessAccount: true,
    businessName: 'Elm LLC',
    ein: '123456789',
  });
});
