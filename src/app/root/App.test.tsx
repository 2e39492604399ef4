import { act, render, screen, waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/key-value-store';
import { secureStore } from '@/platform/secure-store';
import { standIns } from '@/platform/stand-ins/handle';
import { App } from './App';

const APP_TOKEN = `head.${btoa(JSON.stringify({ exp: 9_999_999_999 }))}.signature`;

const settings = {
  ENV: 'deploy',
  API_HOST_PRODUCTION: 'https://production.test',
  API_TOKEN_PRODUCTION: 'production-token',
  API_HOST_STAGING: 'https://staging.test',
  API_TOKEN_STAGING: 'staging-token',
};

let sent: { url: string; authorization: string | null }[];
let status: number;

beforeEach(() => {
  sent = [];
  status = 200;
  standIns.set({ settings });
  globalThis.fetch = async (url, init) => {
    sent.push({ url: String(url), authorization: new Headers(init?.headers).get('authorization') });
    const data = { issueApiConsumerJwt: { jwt: { jwt: APP_TOKEN }, errors: [] } };
    return new Response(JSON.stringify({ data }), { status });
  };
  jest.useFakeTimers();
});

afterEach(() => jest.useRealTimers());

// In steps, because React draws nothing until an `act` ends.
async function wait(ms: number) {
  for (let passed = 0; passed < ms; passed += 500) {
    await act(() => jest.advanceTimersByTimeAsync(500));
  }
}

test('a first start asks the stored host, and only that host, for one app token', async () => {
  await keyValueStore.set('host', 'staging');
  await render(<App />);
  await wait(5000);

  expect(sent).toEqual([{ url: 'https://staging.test', authorization: 'staging-token' }]);
  expect(await secureStore.get('consumerJwtKey')).toBe(`Bearer ${APP_TOKEN}`);
});

test("a host without a token never borrows another host's endpoint", async () => {
  const logError = jest.spyOn(console, 'error').mockImplementation();
  standIns.set({ settings: { ...settings, API_TOKEN_STAGING: '' } });
  await keyValueStore.set('host', 'staging');
  await render(<App />);
  await wait(5000);

  expect(sent).toEqual([]);
  expect(logError).toHaveBeenCalledWith(expect.stringContaining('API token is missing'));
  logError.mockRestore();
});

test('an unreadable user token ends the session, even when the support chat fails', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  standIns.set({ failingCalls: ['supportChat.logOut'] });
  await secureStore.set('userJwtKey', 'nonsense');
  await keyValueStore.set('storedProductInvestment', '{}');
  await keyValueStore.set('savedLoginEmail', 'name@example.com');
  await render(<App />);
  await wait(500);

  expect(await secureStore.get('userJwtKey')).toBeNull();
  expect(await keyValueStore.get('storedProductInvestment')).toBeNull();
  expect(await keyValueStore.get('savedLoginEmail')).toBe('name@example.com');
  expect(standIns.callsTo('errorReporter.clearPerson')).toHaveLength(1);
  warn.mockRestore();
});

test('the update screen comes and goes with the remote minimum build', async () => {
  await render(<App />);
  await act(async () => standIns.set({ minimumBuildNumber: 101 }));
  expect(await screen.findByRole('button', { name: 'Update Now' })).toBeOnTheScreen();

  await act(async () => standIns.set({ minimumBuildNumber: 100 }));
  expect(screen.queryByText('Time to Update!')).toBeNull();
});

test('the maintenance screen stays through a 503 and leaves at the first answer', async () => {
  await render(<App />);
  await wait(500);
  await act(async () => standIns.navigation?.open('MaintenanceMode'));

  status = 503;
  await wait(61_000);
  expect(screen.getByText('Uh-Oh')).toBeOnTheScreen();

  status = 200;
  await wait(61_000);
  await waitFor(() => expect(screen.queryByText('Uh-Oh')).toBeNull());
});
