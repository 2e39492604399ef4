import { minimumProjectionCents } from './minimumProjectionCents';

test.each([
  ['250', 25_000],
  ['250.75', 25_000],
  [null, 10_000],
  ['', 10_000],
  ['none', 10_000],
])('a configured minimum of %j is %i cents', (configured, cents) => {
  expect(minimumProjectionCents(configured)).toBe(cents);
});
