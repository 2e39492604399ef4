import {
  NEW_PASSWORD_VALIDATION_SCHEMA,
  PASSWORD_STATUS_TEXT,
  passwordRuleFlags,
} from './passwordRules';

const messageFor = (password: string) =>
  NEW_PASSWORD_VALIDATION_SCHEMA.safeParse(password).error?.issues[0]?.message;

test.each([
  ['Abcd-12', 'At least 8 characters'],
  ['Abcd-efg', 'One Number'],
  ['Abcd€123', 'One Symbol'],
  ['Ébcd-123', 'One Uppercase Letter'],
  ['ABCD-123', 'One Lowercase Letter'],
])('%s misses only "%s"', (password, rule) => {
  const isMet = passwordRuleFlags(password);

  expect(PASSWORD_STATUS_TEXT.filter((_, index) => !isMet[index])).toEqual([rule]);
  expect(messageFor(password)).toBe('Please make sure to include all requirements below.');
});

test('eight characters of the four kinds pass, and none at all is asked for', () => {
  expect(messageFor('Abcd-123')).toBeUndefined();
  expect(messageFor('')).toBe('Please make sure to include all requirements below');
});
