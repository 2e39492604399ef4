import { nativeCalls } from './nativeModules';
import { outsideHosts } from './network';
import { startPhone, systemErrorHandler, untilDashboard, warnings } from './startPhone';

const NEEDS_NO_KEY = /^(OneSignal\.on[A-Z]|ReactNativeBiometrics|Recaptcha|RNFB)/;

test('an investor logs in and out, and every service without its key stays off', async () => {
  const { logIn, signOut } = await startPhone();
  await logIn('seasoned');
  await untilDashboard();

  const error = new Error('Uncaught');
  ErrorUtils.getGlobalHandler()(error, false);
  expect(systemErrorHandler.mock.calls).toEqual([[error, false]]);

  await signOut();
  expect(nativeCalls.filter(({ name }) => !NEEDS_NO_KEY.test(name))).toEqual([]);
  expect(outsideHosts()).toEqual(['api.ipify.org']);
  expect(warnings.mock.calls.flat()).toEqual([
    'Missing AppsFlyer dev key',
    'Missing Datadog client token',
  ]);
});
