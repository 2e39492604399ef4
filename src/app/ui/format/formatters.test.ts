import { accountName } from './accountName';
import { currencyFormatter } from './currencyFormatter';
import { dollarDigits } from './dollarDigits';
import { formatPercentage } from './formatPercentage';
import { formatPhoneNumber } from './formatPhoneNumber';

test.each<[Parameters<typeof currencyFormatter.format>, string]>([
  [[1234567.891], '$1,234,567.89'],
  [[12.999], '$12.99'],
  [[999.5], '$999.50'],
  [[0.1 + 0.2], '$0.30'],
  [[1999 / 100], '$19.99'],
  [[19.99, false, false], '$19'],
  [[null], '$0.00'],
  [[0, false, false], '$0.00'],
  [[-20], '$0.00'],
  [[-1234.5, true], '$-1,234.50'],
  [[-123, true], '$-123.00'],
  [[-20, true, false], '$0'],
  [[0.1 + 0.2 - 0.3, true], '$0.00'],
  [[NaN], '$-'],
])('money %j reads %s', (args, text) => {
  expect(currencyFormatter.format(...args)).toBe(text);
});

test.each([
  [0, true, '$0'],
  [1000, true, '$1,000.'],
  [1000.05, true, '$1,000.05'],
  [12.5, true, '$12.5'],
  [12.5, false, '$12'],
])('%d on the number pad, decimal %s, reads %s', (dollars, withDecimal, text) => {
  expect(currencyFormatter.formatForNumberPad(dollars, withDecimal)).toBe(text);
});

test.each([
  [123_456, {}, '1,234.56'],
  [123_499, { shouldRemoveCents: true }, '1,234'],
  [-5, {}, '0.00'],
  [1_000_000, { abbreviate: true }, '10K'],
  [1_234_500, { abbreviate: true, shouldRemoveCents: true }, '12.3K'],
  [1_005_000, { abbreviate: true }, '10.0K'],
  [500, { abbreviate: true }, '0K'],
  [100_000_000, { abbreviate: true }, '1,000K'],
  [100_000_001, { abbreviate: true }, '1M'],
  [250_000_000, { abbreviate: true }, '2.5M'],
  [0, { abbreviate: true }, '0'],
])('%d cents with %j reads %s', (cents, options, text) => {
  expect(dollarDigits(cents, options)).toBe(text);
});

test.each([
  [undefined, undefined, '-%'],
  [null, undefined, '0%'],
  ['abc', undefined, '0%'],
  [-3, undefined, '0%'],
  ['8.25%', undefined, '8.3%'],
  [7, undefined, '7.0%'],
  [7.456, 2, '7.46%'],
  [33.3, 0, '33%'],
])('percentage %j with %j decimals reads %s', (value, decimals, text) => {
  expect(formatPercentage(value, decimals)).toBe(text);
});

test.each([
  ['+1 (404) 555-0123', '(404) 555-0123'],
  ['404555012399', '(404) 555-0123'],
  ['', '() -'],
  [null, null],
])('phone number %j reads %j', (phone, text) => {
  expect(formatPhoneNumber(phone)).toBe(text);
});

test.each([
  [{ id: '994821', type: 'INVESTOR' }, true, 'Investor Account ending in 4821'],
  [{ id: '12', type: 'INVESTOR_AUTO', nickname: null }, false, 'Auto Investor Account *12'],
  [{ id: '12', type: 'INVESTOR_IRA', nickname: 'Nest egg' }, false, 'Nest egg'],
  [{ id: '12', type: 'BORROWER', nickname: 'Flip' }, false, 'Investor Account'],
  [undefined, false, 'Investor Account'],
])('account %j, long form %s, reads %s', (account, longForm, name) => {
  expect(accountName(account, longForm)).toBe(name);
});
