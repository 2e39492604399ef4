import { waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/key-value-store';
import { secureStore } from '@/platform/secure-store';
import { standIns } from '@/platform/stand-ins/handle';
import { allowLogs } from '@/testing/allowLogs';
import { expectRoute, renderApp } from '@/testing/renderApp';

test('a first start asks the stored host, and only that host, for one app token', async () => {
  // Asked for with this token, the app token would be refused.
  const settings = { ENV: 'deploy', API_TOKEN_PRODUCTION: 'production-token' };
  const { backend } = await renderApp({
    withoutAppToken: true,
    stored: { host: 'staging' },
    standIns: { settings: { ...settings, API_HOST_PRODUCTION: 'http://127.0.0.1/graphql' } },
  });

  await waitFor(async () => expect(await secureStore.get('consumerJwtKey')).toMatch(/^Bearer /));
  expect(backend.requestsTo('IssueApiConsumerJwt')).toMatchObject([{ credential: 'build' }]);
});

test.each(['production', 'nonsense'])(
  'a stored host "%s" that the build cannot reach is given up, and its session with it',
  async (host) => {
    allowLogs('The API token is missing');
    const { backend, restart } = await renderApp();
    const { userJwt, consumerJwt } = backend.tokensFor('seasoned');
    await secureStore.set('userJwtKey', `Bearer ${userJwt}`);
    await secureStore.set('consumerJwtKey', `Bearer ${consumerJwt}`);
    await keyValueStore.set('navigationStateKey', 'signed in');
    await keyValueStore.set('host', host);

    await restart({ signedOut: true });
    await expectRoute('Landing');
    await waitFor(() => expect(backend.requestsTo('IssueApiConsumerJwt')).toHaveLength(1));
    expect(backend.requests.map(({ credential }) => credential)).not.toContain('user');
    expect(await secureStore.get('userJwtKey')).toBeNull();
    expect(await keyValueStore.get('host')).toBeNull();
  },
);

test('an unreadable user token ends the session, even when the support chat fails', async () => {
  allowLogs('A step of signing out failed');
  const { restart } = await renderApp({
    stored: { storedProductInvestment: {}, savedLoginEmail: 'name@example.com' },
    standIns: { failingCalls: ['supportChat.logOut'] },
  });
  await secureStore.set('userJwtKey', 'nonsense');
  await keyValueStore.set('navigationStateKey', 'signed in');
  await restart({ signedOut: true });

  await expectRoute('Landing');
  expect(standIns.callsTo('errorReporter.clearPerson')).toHaveLength(1);
  expect(await secureStore.get('userJwtKey')).toBeNull();
  expect(await keyValueStore.get('storedProductInvestment')).toBeNull();
  expect(await keyValueStore.get('savedLoginEmail')).toBe('name@example.com');
});
