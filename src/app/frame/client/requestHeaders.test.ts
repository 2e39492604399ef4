import { requestHeaders } from './requestHeaders';

const signedIn = { userJwt: 'user', consumerJwt: 'app', apiToken: 'build', fingerprint: null };
const signedOut = { ...signedIn, userJwt: null };

test.each([
  ['IssueUserJwt', 'app', 'app'],
  ['RegisterOnboardingUser', 'app', 'app'],
  ['InitiateSmsVerification', 'app', 'user'],
  ['IssueApiConsumerJwt', 'build', 'build'],
  ['Accounts', undefined, 'user'],
])('%s goes with %s when signed out and %s when signed in', (operation, before, after) => {
  expect(requestHeaders(operation, signedOut).authorization).toBe(before);
  expect(requestHeaders(operation, signedIn).authorization).toBe(after);
});

test("the caller's authorization wins, however it is spelled", () => {
  const headers = requestHeaders('IssueUserGhostJwt', signedIn, { Authorization: 'staff' });
  expect(headers.authorization).toBe('staff');
  expect(Object.values(headers)).not.toContain('build');
});

test('the device session is sent only once there is a fingerprint', () => {
  expect(requestHeaders('Accounts', signedIn)).not.toHaveProperty('x-device-session');
  expect(requestHeaders('Accounts', { ...signedIn, fingerprint: 'abc' })).toHaveProperty(
    'x-device-session',
    'abc',
  );
});
