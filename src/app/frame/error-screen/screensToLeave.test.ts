import { screensToLeave } from './screensToLeave';

it.each([
  ['Validation failed: EMAIL IS INVALID.', 'MfaVerification', 2],
  ['Email is invalid', undefined, 1],
  ['The code is incorrect', 'MfaVerification', 1],
  [new Error('Email is invalid'), 'MfaVerification', 1],
] as const)('"%s" from %s leaves %i', (message, fromScreen, count) => {
  expect(screensToLeave(message, fromScreen)).toBe(count);
});
