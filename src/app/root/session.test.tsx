import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { MfaMutation, Navigation, strings } from '@/app/vocabulary';
import { biometrics } from '@/platform/biometrics';
import { keyValueStore } from '@/platform/key-value-store';
import type { TextStore } from '@/platform/key-value-store/types';
import { secureStore } from '@/platform/secure-store';
import { standIns } from '@/platform/stand-ins/handle';
import { supportChat } from '@/platform/support-chat';
import { allowLogs } from '@/testing/allowLogs';
import { logIn } from '@/testing/logIn';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton, untilLoaded } from '@/testing/screenQueries';
import { DEMO_CODE, DEMO_LOGINS, DEMO_PASSWORD } from '../../../local-backend/seeds/investors.ts';
import { startMfaAttempt } from '../../../local-backend/world/mfaAttempts.ts';

type App = Awaited<ReturnType<typeof renderApp>>;

const pushAllowed = { pushPermission: 'granted' } as const;

afterEach(() => jest.restoreAllMocks());

async function signOut({ user }: App) {
  await openScreen(Navigation.TabProfileMenu);
  await user.press(await findButton('Sign Out'));
  await expectRoute(Navigation.Landing);
}

describe('what is left on the device', () => {
  const stored = {
    fundsTransferParamsKey: { amountCents: 7550 },
    storedProductInvestment: { amountCents: 12_345 },
    initialTransferAmountCentsKey: '5000',
    agreeTermsKey: 'true',
    authorizeTermsKey: 'true',
    selectedAccountIdKey: 'an-account',
    seonSessionUuid: 'a-device-session',
    savedLoginEmail: 'funded@example.com',
  };

  /** A store cannot list its keys, so they are noted as they are written. */
  function watchKeys(store: TextStore) {
    const writes = jest.spyOn(store, 'set');

    return async () => {
      const keys = [...new Set(writes.mock.calls.map(([key]) => key))].sort();
      const values = await Promise.all(keys.map(store.get));
      return keys.filter((_, index) => values[index] !== null);
    };
  }

  function watchStores() {
    const secure = watchKeys(secureStore);
    const plain = watchKeys(keyValueStore);
    return async () => ({ secure: await secure(), plain: await plain() });
  }

  test('after signing out is only what the next log-in needs', async () => {
    const readKeys = watchStores();
    await signOut(await renderApp({ as: 'funded', stored, standIns: pushAllowed }));

    expect(await readKeys()).toEqual({
      secure: ['consumerJwtKey'],
      plain: [
        'automaticallyLogInWithBiometrics',
        'availableBiometryType',
        'savedLoginEmail',
        'savedLoginOwner',
      ],
    });
  });

  test('after a switch of host is nothing that the last host issued', async () => {
    const readKeys = watchStores();
    const { user, backend } = await renderApp({
      screen: Navigation.SecretScreen,
      stored: { ...stored, signUpForm: { email: 'maya@example.com' } },
      standIns: { settings: { BETA: 'true' } },
    });
    await secureStore.set('userJwtKey', `Bearer ${backend.tokensFor('funded').userJwt}`);
    await secureStore.set('isAssumingIdentityKey', 'true');
    await secureStore.set('signUpSecureTokenKey', 'a-verification');

    await user.press(await screen.findByRole('radio', { name: 'local' }));
    await waitFor(() => expect(backend.requestsTo('IssueApiConsumerJwt')).toHaveLength(1));
    await waitFor(async () =>
      expect(await readKeys()).toEqual({
        secure: ['consumerJwtKey'],
        plain: ['availableBiometryType', 'host', 'isBiometricsEnabled', 'seonSessionUuid'],
      }),
    );
  });
});

describe('a 401', () => {
  test('that only a return to the app meets signs out', async () => {
    const { backend } = await renderApp({ as: 'funded', standIns: pushAllowed });
    await expectRoute(Navigation.Dashboard);
    backend.fail('Accounts', { status: 401 });

    const later = Date.now() + 6 * 60_000;
    jest.spyOn(Date, 'now').mockReturnValue(later);
    await act(async () => standIns.emit('appState', 'active'));
    await expectRoute(Navigation.Landing);
  });

  test('that comes late leaves the next user signed in', async () => {
    const app = await renderApp({
      as: 'funded',
      screen: Navigation.RewardsSettings,
      standIns: pushAllowed,
    });
    const send = globalThis.fetch;
    let refuse: (() => void) | undefined;
    globalThis.fetch = (url, init) =>
      String(init?.body).includes('"SetPrimaryAccount"')
        ? new Promise((resolve) => (refuse = () => resolve(Response.json({}, { status: 401 }))))
        : send(url, init);
    await untilLoaded();
    await app.user.press(await findButton(strings.REWARDS_SETTINGS.BUTTON));
    await waitFor(() => expect(refuse).toBeDefined());

    await signOut(app);
    await openScreen(Navigation.LogIn);
    await logIn(app.user, 'newcomer');
    await expectRoute(Navigation.Dashboard);

    await act(async () => refuse?.());
    expect(standIns.callsTo('supportChat.logOut')).toHaveLength(1);
    expect(screen.queryByText(/It appears there was an error/)).toBeNull();
  });

  test('for the app token gets a new one, and the user stays signed in', async () => {
    const { backend, user } = await renderApp({
      as: 'funded',
      screen: Navigation.ForgotPassword,
      params: { email: 'funded@example.com' },
      standIns: pushAllowed,
    });
    backend.fail('RequestUserPasswordReset', { status: 401 });
    await user.press(await findButton('Send Link'));

    await waitFor(() => expect(backend.requestsTo('IssueApiConsumerJwt')).toHaveLength(1));
    await expectRoute(Navigation.Error);
    expect(await secureStore.get('userJwtKey')).not.toBeNull();
  });
});

test.each([
  {
    way: 'a password',
    operation: 'IssueUserJwt',
    async start({ user }: App) {
      await openScreen(Navigation.LogIn);
      await logIn(user, 'funded');
    },
  },
  {
    way: 'a code',
    operation: 'VerifyMfaAttempt',
    async start({ backend }: App) {
      const { id } = startMfaAttempt(backend.investor('mfa'), { isForLogIn: true });
      const params = { mfaMutationType: MfaMutation.Login, mfaAttemptId: id };
      await openScreen(Navigation.MfaVerification, params);
      await fireEvent.changeText(await screen.findByLabelText('Verification code'), DEMO_CODE);
    },
  },
  {
    way: 'a staff token',
    operation: 'IssueUserGhostJwt',
    async start({ user }: App) {
      await openScreen(Navigation.AssumeIdentity);
      await user.paste(await screen.findByLabelText('Email Address'), DEMO_LOGINS.staff.email);
      await user.paste(screen.getByLabelText('Password'), DEMO_PASSWORD);
      await user.paste(screen.getByLabelText('User ID'), '1');
      await fireEvent(screen.getByLabelText('User ID'), 'submitEditing');
    },
  },
])('a log-in by $way that was left does not replace the next one', async ({ operation, start }) => {
  const app = await renderApp({ standIns: { ...pushAllowed, settings: { BETA: 'true' } } });
  const { backend, user } = app;
  const answer = backend.hold((request) => request === backend.requestsTo(operation)[0]);
  await start(app);
  await waitFor(() => expect(backend.requestsTo(operation)).toHaveLength(1));

  await pressBackKey();
  await openScreen(Navigation.LogIn);
  await logIn(user, 'newcomer');
  await expectRoute(Navigation.Dashboard);
  const token = await secureStore.get('userJwtKey');

  await act(async () => answer());
  await openScreen(Navigation.TabProfileMenu);
  await screen.findByText(DEMO_LOGINS.newcomer.email);
  expect(await secureStore.get('userJwtKey')).toBe(token);
  expect(await keyValueStore.get('savedLoginEmail')).toBe(DEMO_LOGINS.newcomer.email);
});

test('the support chat never hears of a user who has signed out', async () => {
  const chatLogIn = jest.spyOn(supportChat, 'logIn');
  let endLogIn: (() => void) | undefined;
  chatLogIn.mockReturnValueOnce(new Promise((resolve) => (endLogIn = resolve)));
  const app = await renderApp({ as: 'funded', standIns: pushAllowed });
  await waitFor(() => expect(chatLogIn).toHaveBeenCalled());

  await signOut(app);
  await openScreen(Navigation.LogIn);
  await logIn(app.user, 'newcomer');
  await waitFor(() => expect(standIns.callsTo('supportChat.updateUser')).toHaveLength(1));

  await act(async () => endLogIn?.());
  expect(standIns.callsTo('supportChat.updateUser')).toHaveLength(1);
});

test('a guest whom the support chat refuses late does not cost the next user their chat', async () => {
  allowLogs('error logging in unidentified user');
  let refuse: ((failure: Error) => void) | undefined;
  const guest = new Promise<void>((_, reject) => (refuse = reject));
  jest.spyOn(supportChat, 'logInAsGuest').mockReturnValueOnce(guest);
  const { user } = await renderApp({ standIns: pushAllowed });
  await openScreen(Navigation.LogIn);
  await logIn(user, 'newcomer');
  await waitFor(() => expect(standIns.callsTo('supportChat.updateUser')).toHaveLength(1));

  await act(async () => refuse?.(new Error('Refused')));
  expect(standIns.callsTo('supportChat.logOut')).toEqual([]);
});

test('a forced log-out leaves a guest in the support chat', async () => {
  await renderApp({
    as: 'funded',
    stored: { savedLoginEmail: 'funded@example.com' },
    standIns: pushAllowed,
    prepare: ({ fail }) => fail('Accounts', { status: 500 }),
  });
  await waitFor(() => expect(standIns.callsTo('supportChat.logInAsGuest')).toHaveLength(1));
  expect(standIns.calls.filter(({ name }) => name.startsWith('supportChat.log'))).toMatchObject([
    { name: 'supportChat.logOut' },
    { name: 'supportChat.logInAsGuest' },
  ]);
});

test('a sign-out that is cut short leaves the sensor on offer', async () => {
  let endLogOut: (() => void) | undefined;
  const chat = new Promise<void>((resolve) => (endLogOut = resolve));
  jest.spyOn(supportChat, 'logOut').mockReturnValue(chat);
  await biometrics.createKeys();
  const { user, restart } = await renderApp({
    as: 'funded',
    stored: { savedLoginEmail: 'funded@example.com', isBiometricsEnabled: 'true' },
    standIns: pushAllowed,
  });
  await openScreen(Navigation.TabProfileMenu);
  await user.press(await findButton('Sign Out'));
  await waitFor(() => expect(supportChat.logOut).toHaveBeenCalled());

  await restart({ signedOut: true });
  await openScreen(Navigation.LogIn);
  await findButton('Use Face ID');
  endLogOut?.();
});

test.each([
  ['Funded@example.com', { email: 'new@example.com' }, 'new@example.com'],
  ['8045550142', { phoneNumberE164: '+18045550177' }, '+18045550177'],
  ['8045550142', { phoneNumberE164: '+442079460958' }, 'funded@example.com'],
  ['Funded@example.com', {}, 'Funded@example.com'],
  ['partner@example.com', {}, 'partner@example.com', 'partner'],
])(
  '%s, the last log-in, with %j now, starts the next with %s',
  async (last, changes, next, owner = '') => {
    await renderApp({
      as: 'funded',
      stored: { savedLoginEmail: last, savedLoginOwner: owner },
      standIns: pushAllowed,
      prepare: ({ investor }) => Object.assign(investor('funded'), changes),
    });
    await expectRoute(Navigation.Dashboard);
    expect(await keyValueStore.get('savedLoginEmail')).toBe(next);
  },
);

test('a marketing event of one investor is never counted for the next', async () => {
  const app = await renderApp({ as: 'funded', standIns: pushAllowed });
  standIns.set({ settings: { ENV: 'deploy' } });
  const answer = app.backend.hold('RecordAffiliateEvent');
  await openScreen(Navigation.TabProfileMenu);
  await app.user.press(await screen.findByText('Rewards Earned'));
  await waitFor(() => expect(app.backend.requestsTo('RecordAffiliateEvent')).toHaveLength(1));
  await signOut(app);

  await act(async () => answer());
  expect(standIns.callsTo('attribution.logEvent')).toEqual([]);
});

test('a log-in stands, though the forced log-out before it is still under way', async () => {
  let endLogOut: (() => void) | undefined;
  const chat = new Promise<void>((resolve) => (endLogOut = resolve));
  jest.spyOn(supportChat, 'logOut').mockReturnValue(chat);
  const { backend, user } = await renderApp({
    as: 'funded',
    stored: { savedLoginEmail: 'funded@example.com' },
    standIns: pushAllowed,
    prepare: ({ fail }) => fail('Accounts', { status: 500 }),
  });
  await screen.findByText(strings.ERROR.LOGIN);
  expect(standIns.callsTo('push.logOut')).toHaveLength(1);

  backend.heal();
  await logIn(user, 'newcomer');
  await expectRoute(Navigation.Dashboard);
  await act(async () => endLogOut?.());
  await expectRoute(Navigation.Dashboard);
  expect(await secureStore.get('userJwtKey')).not.toBeNull();
});

test('a user token without a navigation state is dropped at the start', async () => {
  const { restart } = await renderApp({ as: 'funded', standIns: pushAllowed });
  await keyValueStore.remove('navigationStateKey');
  await restart({ signedOut: true });

  await expectRoute(Navigation.Landing);
  expect(await secureStore.get('userJwtKey')).toBeNull();
});
