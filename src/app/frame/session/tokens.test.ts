import { hasExpired } from './tokens';

const tokenWith = (claims: object) => `Bearer head.${btoa(JSON.stringify(claims))}.signature`;

test.each([
  ['at its expiry', tokenWith({ exp: 100 }), false],
  ['past its expiry', tokenWith({ exp: 99 }), true],
  ['without an expiry', tokenWith({}), true],
  ['that is malformed', 'Bearer nonsense', true],
])('a token %s', (_, token, expired) => {
  expect(hasExpired(token, 100_000)).toBe(expired);
});
