import { createAccountSchema } from './createAccountSchema';

const VALID = { name: 'Maya Okafor', email: 'maya@example.com', password: 'Tide-pool-7' };
const UNKNOWN_ENDING = 'Email is invalid. Please enter a valid email address.';

const check = (changes: Partial<typeof VALID>) =>
  createAccountSchema({ showEmailField: true }).safeParse({ ...VALID, ...changes });

test.each([
  [{ name: '' }, 'Required'],
  [{ name: ' Maya ' }, 'First and last name required'],
  [{ name: 'Maya J Okafor' }, 'First and last name only (no middle name or initials)'],
  [{ email: '' }, 'Required'],
  [{ email: 'maya.example.com' }, 'Email format = name@example.com'],
  [{ email: 'maya@com' }, UNKNOWN_ENDING],
  [{ email: 'maya@example.con' }, UNKNOWN_ENDING],
  [{ email: 'maya@example.CO.UK' }, undefined],
  [{ password: 'tide-pool-7' }, 'Please make sure to include all requirements below.'],
])('%j shows %s', (changes, message) => {
  expect(check(changes).error?.issues[0]?.message).toBe(message);
});

test('stray spaces leave the name and the address, but never the password', () => {
  const typed = { name: ' Maya  Okafor ', email: 'maya@example.com ', password: 'Tide-pool-7 ' };

  expect(check(typed).data).toEqual({
    firstName: 'Maya',
    lastName: 'Okafor',
    email: 'maya@example.com',
    password: 'Tide-pool-7 ',
  });
});
