import { codeFormatError } from './referralRules';

test.each([
  ['', undefined],
  ['abc12', 'Must be between 6 and 8 characters'],
  ['Abc123', undefined],
  ['abcd1234', undefined],
  ['abcd12345', 'Must be between 6 and 8 characters'],
  ['ab-', 'Must be between 6 and 8 alpha-numeric characters'],
])('the code "%s" gives %s', (code, error) => {
  expect(codeFormatError(code)).toBe(error);
});
