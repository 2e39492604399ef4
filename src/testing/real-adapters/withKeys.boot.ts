import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEMO_LOGINS } from '../../../local-backend/seeds/investors.ts';
import { findButton } from '../screenQueries';
import { biometricKey, callsTo, nativeCalls } from './nativeModules';
import { outsideHosts, outsideRequests, silentHosts } from './network';
import { errorLog, startPhone, systemErrorHandler, untilDashboard, warnings } from './startPhone';

const KEYS = {
  APPSFLYER_DEV_KEY_ANDROID: 'key',
  APPSFLYER_DEV_KEY_IOS: 'key',
  APPSFLYER_IOS_APP_ID: '1',
  DATADOG_APPLICATION_ID: 'key',
  DATADOG_CLIENT_TOKEN: 'key',
  INTERCOM_APP_ID: 'key',
  LAUNCH_DARKLY_PRODUCTION_KEY: 'mob-key',
  LAUNCH_DARKLY_STAGING_KEY: 'mob-key',
  ONE_SIGNAL_TEST_APP_ID: 'key',
  SORREL_ROLLBAR_API_KEY: 'key',
};

const SECRET = 's3cret';
const { email } = DEMO_LOGINS.seasoned;

const errorReports = () =>
  outsideRequests.filter(({ host }) => host === 'api.rollbar.com').map(({ body }) => body);

/** Throws at the top level, and waits until every handler has had its turn. */
async function throwUncaught(message: string) {
  systemErrorHandler.mockClear();
  ErrorUtils.getGlobalHandler()(new Error(message), false);
  await waitFor(() => expect(systemErrorHandler).toHaveBeenCalledTimes(1));
}

test('every service learns who logs in, forgets them at sign-out, and is told no secret', async () => {
  const { logIn, signOut } = await startPhone(KEYS);
  await logIn('seasoned');
  await untilDashboard();
  await throwUncaught(`Refused Bearer ${SECRET}`);
  await signOut();
  await throwUncaught('After signing out');

  const calledNames = nativeCalls.map(({ name }) => name);
  expect(calledNames).toEqual(
    expect.arrayContaining([
      'DdSdk.setUserInfo',
      'DdSdk.clearUserInfo',
      'DdRum.startView',
      'DdRum.addError',
      'IntercomModule.loginUserWithUserAttributes',
      'IntercomModule.logout',
      'OneSignal.login',
      'OneSignal.logout',
      'RNAppsFlyer.setCustomerUserId',
      'RNFBAnalyticsModule.logEvent',
      'RNFBDatabaseQueryModule.on',
    ]),
  );
  // On Android either call ends the app.
  expect(calledNames).not.toContain('RollbarReactNative.setPerson');
  expect(calledNames).not.toContain('RollbarReactNative.clearPerson');

  const [signedIn, signedOut, ...others] = errorReports();
  expect(JSON.parse(signedIn ?? '').data).toMatchObject({
    body: { trace: { exception: { message: 'Refused [stripped]' } } },
    person: { email },
  });
  expect(signedOut).toContain('After signing out');
  expect(signedOut).not.toContain(email);
  expect(others).toEqual([]);

  const holdsSecret = (sent: object) => JSON.stringify(sent).includes(SECRET);
  expect([...nativeCalls, ...outsideRequests].filter(holdsSecret)).toEqual([]);
  expect(outsideHosts().filter((host) => !host.endsWith('.launchdarkly.com'))).toEqual([
    'api.ipify.org',
    'api.rollbar.com',
  ]);
  expect(warnings).not.toHaveBeenCalled();
});

test('session replay masks all text, and leaves a one-time code out altogether', async () => {
  const { logIn, user } = await startPhone(KEYS);
  await logIn('mfa');
  await user.paste(await screen.findByLabelText('Verification code'), '7');

  let view = screen.getByText('7', { includeHiddenElements: true }).parent;
  while (view && view.type !== 'DdPrivacyView') view = view.parent;
  expect(view?.props.hide).toBe(true);

  // The third to the fifth argument: images, touches, and texts with inputs.
  const [levels] = callsTo('DdSessionReplay.enable').map((args) => args.slice(2, 5));
  expect(levels).toEqual(['MASK_ALL', 'HIDE', 'MASK_ALL']);
});

test("a tap is reported without the control's name, which may be a birth date", async () => {
  await startPhone(KEYS);
  // What React Native's press event tells of its target, and the testing library's does not.
  const _targetInst = { memoizedProps: { accessibilityLabel: 'Monday, March 4, 1985' } };
  await fireEvent.press(await findButton('Log In to Your Account'), { _targetInst });
  await screen.findByLabelText('Password');

  const taps = callsTo('DdRum.addAction').filter(([type]) => type === 'TAP');
  expect(taps).toHaveLength(1);
  expect(JSON.stringify(taps)).not.toContain('1985');
});

test('a render error is reported, and ends the app even if the report gets no answer', async () => {
  silentHosts.add('api.rollbar.com');
  errorLog.mockImplementationOnce(() => undefined);
  const insets = jest.mocked(useSafeAreaInsets);
  const soundInsets = insets.getMockImplementation();
  insets.mockImplementation(() => {
    throw new Error('Cannot draw');
  });

  try {
    await startPhone(KEYS);
    await waitFor(() => expect(systemErrorHandler).toHaveBeenCalled(), { timeout: 20_000 });
  } finally {
    insets.mockImplementation(soundInsets);
  }
  expect(systemErrorHandler.mock.calls).toEqual([[new Error('Cannot draw'), true]]);
  expect(errorReports()).toEqual([expect.stringContaining('Cannot draw')]);
});

test("a report names each phone's bundle as its source map does", async () => {
  await startPhone(KEYS);
  const { errorReporter } = await import('@/platform/error-reporting');
  const iosApp = '/private/var/containers/Bundle/Application/0C7F0A52-6B1E-4D3C-9A8F-2E5D7B1C4F60';
  const stack = `Error: Lost
    at submit (address at index.android.bundle:1:108)
    at submit (address at ${iosApp}/Alderquay.app/main.jsbundle:1:75)`;
  errorReporter.error(Object.assign(new Error('Lost'), { stack }));

  await waitFor(() => expect(errorReports()).toHaveLength(1));
  expect(JSON.parse(errorReports()[0] ?? '').data.body.trace.frames).toMatchObject([
    { filename: 'http://reactnativehost/index.android.bundle', colno: 108 },
    { filename: 'http://reactnativehost/main.jsbundle', colno: 75 },
  ]);
});

test('the biometric public key is SPKI', async () => {
  const { biometrics } = await import('@/platform/biometrics');
  const spki = biometricKey.export({ format: 'der', type: 'spki' });
  expect(await biometrics.createKeys()).toBe(spki.toString('base64'));
});
