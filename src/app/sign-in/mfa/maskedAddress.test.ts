import { maskedEmail } from './maskedAddress';

test.each([
  ['dana.reyes@example.com', 'd***@example.com'],
  [' dana@example.com ', 'd***@example.com'],
  ['8045550101', 'your device'],
  [null, 'your device'],
])('a code for %s is said to go to %s', (username, shown) => {
  expect(maskedEmail(username)).toBe(shown);
});
