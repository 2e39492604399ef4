import { act, screen, waitFor, type userEvent } from '@testing-library/react-native';
import { SIGN_UP_FORM_KEY } from '@/app/frame/storage/storageKeys';
import { Navigation, strings } from '@/app/vocabulary';
import { biometrics } from '@/platform/biometrics';
import { keyValueStore } from '@/platform/key-value-store';
import { secureStore } from '@/platform/secure-store';
import { allowLogs } from '@/testing/allowLogs';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton } from '@/testing/screenQueries';
import { DEMO_LOGINS, DEMO_PASSWORD } from '../../../../local-backend/seeds/investors.ts';

type User = ReturnType<typeof userEvent.setup>;

const { email } = DEMO_LOGINS.newcomer;
const stored = { savedLoginEmail: email };
const withBiometricsOn = { ...stored, isBiometricsEnabled: 'true' };

const enableSwitch = () => screen.findByRole('switch', { name: 'Enable Face ID' });

async function sendPassword(user: User) {
  await user.paste(await screen.findByLabelText('Password'), DEMO_PASSWORD);
  await user.press(await findButton('Log In'));
}

async function openWithKeys() {
  await biometrics.createKeys();
  return renderApp({ screen: Navigation.LogIn, stored: withBiometricsOn });
}

test.each([
  {
    fault: { payloadError: { code: 'MFA_REQUIRED', detail: 'But no attempt came with it' } },
    text: 'Authentication error',
  },
  {
    fault: { payloadError: { code: 'RECAPTCHA_AUTHENTICATION_FAILED', detail: 'A robot' } },
    text: strings.RESULTS.RECAPTCHA_LOGIN_ERROR,
  },
  { fault: 'nullPayload', text: 'an unknown error occurred' },
] as const)('the answer $fault signs nobody in', async ({ fault, text }) => {
  const { backend, user } = await renderApp({ screen: Navigation.LogIn, stored });
  backend.fail('IssueUserJwt', fault);

  await sendPassword(user);

  expect(await screen.findByText(text, { exact: false })).toBeOnTheScreen();
  expect(await keyValueStore.get('savedLoginEmail')).toBe(email);
  expect(await secureStore.get('userJwtKey')).toBeNull();
});

describe('before there is an app token', () => {
  const firstStart = { screen: Navigation.LogIn, stored, withoutAppToken: true };

  test('a log-in waits for it, and is never sent if the page is left meanwhile', async () => {
    let answer: (() => void) | undefined;
    const { backend, user } = await renderApp({
      ...firstStart,
      prepare: ({ hold }) => (answer = hold('IssueApiConsumerJwt')),
    });
    await sendPassword(user);
    await pressBackKey();
    await openScreen(Navigation.LogIn);
    await sendPassword(user);
    expect(backend.requestsTo('IssueApiConsumerJwt')).toHaveLength(1);

    await act(async () => answer?.());
    await waitFor(() => expect(backend.requestsTo('Accounts')).not.toEqual([]));
    expect(backend.requestsTo('IssueUserJwt')).toHaveLength(1);
  });

  test('a log-in fails with the request for it', async () => {
    const { backend, user } = await renderApp({
      ...firstStart,
      prepare: ({ fail }) => fail('IssueApiConsumerJwt', 'dropped'),
    });
    await sendPassword(user);

    expect(await screen.findByText(/Network request failed/)).toBeOnTheScreen();
    expect(backend.requestsTo('IssueUserJwt')).toEqual([]);
  });
});

test('cancelling the biometric set-up leaves the user signed out, with no keys', async () => {
  const { user } = await renderApp({ screen: Navigation.LogIn, stored });

  await user.press(await enableSwitch());
  await sendPassword(user);
  await user.press(await findButton('Cancel'));

  expect(await screen.findByText(/Biometric registration canceled\./)).toBeOnTheScreen();
  expect(await secureStore.get('userJwtKey')).toBeNull();
  expect(await biometrics.hasKeys()).toBe(false);
});

test('a key that the backend does not know switches biometric log-in off', async () => {
  const { user } = await openWithKeys();

  await user.press(await findButton('Use Face ID'));
  await user.press(await findButton('Recognised'));

  expect(
    await screen.findByText('Face ID key expired. Re-enable Face ID and log in again.'),
  ).toBeOnTheScreen();
  expect(await enableSwitch()).not.toBeChecked();
  expect(await biometrics.hasKeys()).toBe(false);
});

test('a log-in by Face ID that gets no answer can be tried again', async () => {
  const { backend, user } = await openWithKeys();
  backend.fail('IssueUserJwt', 'dropped');

  await user.press(await findButton('Use Face ID'));
  await user.press(await findButton('Recognised'));

  expect(await screen.findByText('Network request failed')).toBeOnTheScreen();
  expect(await findButton('Use Face ID')).toBeOnTheScreen();
});

test('typing another contact deletes the keys', async () => {
  const { user } = await openWithKeys();
  await findButton('Use Face ID');

  await user.type(screen.getByTestId('emailOrMobileNumberInput'), 'x');

  expect(await enableSwitch()).toBeOnTheScreen();
  expect(await biometrics.hasKeys()).toBe(false);
});

test('keys that the system has removed switch biometric log-in off at start', async () => {
  allowLogs('no keys found');
  await renderApp({ stored: withBiometricsOn });

  await waitFor(async () => expect(await keyValueStore.get('isBiometricsEnabled')).toBe('false'));
});

test('a biometric log-in forgets an unfinished sign-up, and can need a second factor', async () => {
  const { backend, user, restart } = await renderApp({ screen: Navigation.LogIn, stored });
  await user.press(await enableSwitch());
  await sendPassword(user);
  await user.press(await findButton('Recognised'));
  await waitFor(() => expect(backend.requestsTo('Accounts')).not.toEqual([]));

  backend.investor('newcomer').mfaEnabled = true;
  await secureStore.remove('userJwtKey');
  await keyValueStore.remove('navigationStateKey');
  await keyValueStore.set(SIGN_UP_FORM_KEY, '{"amountCents":1000000}');
  await restart();
  await openScreen(Navigation.LogIn);
  await user.press(await findButton('Recognised'));

  await expectRoute(Navigation.MfaVerification);
  expect(await keyValueStore.get(SIGN_UP_FORM_KEY)).toBeNull();
});
