import { render, screen, userEvent } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { Settings } from '@/platform/settings/types';
import { LOCAL_API_TOKEN, LOCAL_GRAPHQL_URL } from '@/platform/stand-ins/localBackend';
import { createBackend } from '../../../local-backend/createBackend.ts';
import {
  DEMO_LOGINS,
  DEMO_PASSWORD,
  type InvestorKey,
} from '../../../local-backend/seeds/investors.ts';
import { findButton } from '../screenQueries';
import { nativeCalls } from './nativeModules';
import { fakeNetwork, outsideRequests, silentHosts } from './network';

const LANDING_BUTTON = 'Log In to Your Account';

/** The least with which anyone can log in. */
const mockSettings: Partial<Settings> = {
  ENV: 'adhoc',
  API_HOST_STAGING: LOCAL_GRAPHQL_URL,
  API_TOKEN_STAGING: LOCAL_API_TOKEN,
  RECAPTCHA_API_KEY_IOS_TEST: 'key',
  RECAPTCHA_API_KEY_ANDROID_TEST: 'key',
};
jest.mock('expo-constants', () => ({ expoConfig: { extra: { settings: mockSettings } } }));

/** Stands for React Native's own handler, which ends the app on a fatal error. */
export const systemErrorHandler = jest.fn();
ErrorUtils.setGlobalHandler(systemErrorHandler);
AppState.currentState = 'active';

/** Where the adapters put a failure that they swallow. */
export const warnings = jest.spyOn(console, 'warn').mockImplementation();
export const errorLog = jest.spyOn(console, 'error');
for (const level of ['log', 'info'] as const) jest.spyOn(console, level).mockImplementation();

let sockets: ReturnType<typeof fakeNetwork> | undefined;

afterEach(() => {
  if (sockets) expect(sockets).not.toHaveBeenCalled();
  nativeCalls.length = 0;
  outsideRequests.length = 0;
  silentHosts.clear();
  systemErrorHandler.mockClear();
  warnings.mockClear();
});

afterAll(() => sockets?.mockRestore());

/** Runs the app's entry file and draws the app. Only a file's first `keys` count, as in a build. */
export async function startPhone(keys: Partial<Settings> = {}) {
  Object.assign(mockSettings, keys);
  const backend = createBackend();
  sockets = fakeNetwork(backend);

  await import('../../../index');
  const { App } = await import('@/app/root/App');
  await render(<App />);

  const user = userEvent.setup();
  return {
    backend,
    user,
    async logIn(investor: InvestorKey) {
      await user.press(await findButton(LANDING_BUTTON));
      await user.paste(await screen.findByLabelText(/e-?mail/i), DEMO_LOGINS[investor].email);
      await user.paste(screen.getByLabelText('Password'), DEMO_PASSWORD);
      await user.press(await findButton('Log In'));
    },
    async signOut() {
      await user.press(screen.getByRole('tab', { name: 'Profile' }));
      await user.press(await findButton('Sign Out'));
      await findButton(LANDING_BUTTON);
    },
  };
}

export const untilDashboard = () =>
  screen.findByTestId('moneyOverTimeChart', {}, { timeout: 90_000 });
