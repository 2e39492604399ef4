/*
 * Pins the messages and their order: "12a" is also too short, yet the digits message comes first.
 */
import { validationSchema } from './validationSchema';

test.each([
  ['', 'Required'],
  ['12a456', 'Must be only digits'],
  ['12a', 'Must be only digits'],
  ['12345', 'Must be exactly 6 digits'],
  ['1234567', 'Must be exactly 6 digits'],
  ['012345', undefined],
])('the code "%s" is answered with %s', (code, message) => {
  expect(validationSchema.safeParse(code).error?.issues[0]?.message).toBe(message);
});
