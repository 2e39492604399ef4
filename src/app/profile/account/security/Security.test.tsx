import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '@/app/vocabulary';
import { biometrics } from '@/platform/biometrics';
import { keyValueStore } from '@/platform/key-value-store';
import { secureStore } from '@/platform/secure-store';
import { expectRoute, renderApp } from '@/testing/renderApp';
import { untilLoaded } from '@/testing/screenQueries';

async function open(options: Parameters<typeof renderApp>[0]) {
  const app = await renderApp({ screen: Navigation.Security, ...options });
  await screen.findByTestId('securityScreen');
  await untilLoaded();
  return { ...app, pressMfaButton: () => app.user.press(screen.getByTestId('mfaButton')) };
}

test('when the status cannot be read, MFA still shows as on and can be turned off', async () => {
  const { pressMfaButton } = await open({
    as: 'mfa',
    prepare: (backend) => backend.fail('MfaStatus', 'dropped'),
  });
  expect(screen.getByText('Multi-Factor Authentication | Active')).toBeOnTheScreen();

  await pressMfaButton();

  await expectRoute(Navigation.MfaVerification);
  expect(screen.queryByText('MFA disabled')).toBeNull();
});

test.each([
  ['Multi-Factor Authentication | Inactive', []],
  // Nothing is known then, least of all that it is still on.
  ['Try Again', ['MfaStatus', 'Accounts']],
])('MFA turned off without a code is confirmed beside "%s"', async (text, failingReads) => {
  const { backend, pressMfaButton } = await open({ as: 'mfa' });
  failingReads.forEach((operation) => backend.fail(operation, 'dropped'));
  const { fetch } = globalThis;
  globalThis.fetch = async (url, init) => {
    if (!String(init?.body).includes('unenrollFromMfa')) return fetch(url, init);
    backend.investor('mfa').mfaEnabled = false;
    return Response.json({ data: { unenrollFromMfa: { errors: [], mfaAttempt: null } } });
  };

  await pressMfaButton();

  expect(await screen.findByText('MFA disabled')).toBeOnTheScreen();
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText('Multi-Factor Authentication | Active')).toBeNull();
});

test('two quick presses start one enrolment', async () => {
  const { backend, pressMfaButton } = await open({ as: 'staff' });
  const answer = backend.hold('BeginMfaEnrollment');

  await pressMfaButton();
  await pressMfaButton();
  answer();

  await expectRoute(Navigation.MfaVerification);
  expect(backend.requestsTo('BeginMfaEnrollment')).toHaveLength(1);
});

test('MFA needs a phone number', async () => {
  const { pressMfaButton } = await open({
    as: 'staff',
    prepare: (backend) => Object.assign(backend.investor('staff'), { phoneNumberE164: null }),
  });

  await pressMfaButton();

  expect(await screen.findByText(/You must add a phone number/)).toBeOnTheScreen();
});

test('the old state is not shown beside the news that MFA is off', async () => {
  const { backend, pressMfaButton } = await open({ as: 'mfa' });
  await pressMfaButton();
  const code = await screen.findByLabelText('Verification code');
  backend.hold('MfaStatus');
  await fireEvent.changeText(code, '246810');

  await screen.findByText('MFA disabled');
  await expectRoute(Navigation.Security);
  expect(screen.queryByText(/Authentication \| Active/)).toBeNull();
});

test('biometrics belong to whoever turned them on last, before the backend has answered', async () => {
  await biometrics.createKeys();
  const { user, backend } = await open({
    as: 'funded',
    stored: {
      isBiometricsEnabled: 'true',
      savedLoginEmail: 'partner@example.com',
      savedLoginOwner: 'partner',
    },
  });
  backend.hold('RegisterSignatureAuthenticationKey');

  await user.press(screen.getByTestId('biometricButton'));
  const recognised = await screen.findByText('Recognised');
  expect(await keyValueStore.get('isBiometricsEnabled')).toBe('false');
  await user.press(recognised);
  await waitFor(() =>
    expect(backend.requestsTo('RegisterSignatureAuthenticationKey')).toHaveLength(1),
  );

  expect(await keyValueStore.get('savedLoginEmail')).toBe('funded@example.com');
});

test("staff cannot leave a key of their own on a user's account", async () => {
  await secureStore.set('isAssumingIdentityKey', 'true');
  await open({ as: 'funded' });
  expect(screen.queryByTestId('biometricButton')).toBeNull();
});
