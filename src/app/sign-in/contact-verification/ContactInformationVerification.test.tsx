import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { standIns } from '@/platform/stand-ins/handle';
import { expectRoute, openScreen, renderApp } from '@/testing/renderApp';
import { findButton } from '@/testing/screenQueries';
import { DEMO_CODE } from '../../../../local-backend/seeds/investors.ts';

const openSmsVerification = (params: object = {}) =>
  renderApp({
    as: 'newcomer',
    screen: 'ContactInformationVerification',
    params: { shouldVerifyEmail: false, ...params },
  });

test('a code that was just texted cannot be resent yet, and verifies the number', async () => {
  const { user, backend } = await openSmsVerification();
  backend.fail('CompleteSmsVerification', 'dropped', { times: 1 });
  await fireEvent.changeText(await screen.findByLabelText('Verification code'), '111111');
  await screen.findByText(/Please try again later/);

  await user.press(await findButton(/Resend Code/));
  await screen.findByText(/^Resend available in \d+ seconds$/);
  expect(backend.requestsTo('ResendSmsVerification')).toEqual([]);

  await fireEvent.changeText(screen.getByLabelText('Verification code'), DEMO_CODE);
  await screen.findByText('SMS verified');
  await expectRoute('Dashboard');
});

test('a code whose answer was lost verifies the number, and no failure hides that', async () => {
  const { backend } = await openSmsVerification();
  backend.fail('CompleteSmsVerification', 'answerLost');

  await fireEvent.changeText(await screen.findByLabelText('Verification code'), DEMO_CODE);
  await screen.findByText('SMS verified');
  await expectRoute('Dashboard');
});

test('whoever put onboarding off comes back to the dashboard, verified or not', async () => {
  const params = { shouldVerifyEmail: false };
  const screenName = 'ContactInformationVerification';
  const { user } = await renderApp({ as: 'onboarding', screen: screenName, params });
  await user.press(await findButton('Close'));
  await expectRoute('Dashboard');

  await openScreen(screenName, params);
  await fireEvent.changeText(await screen.findByLabelText('Verification code'), DEMO_CODE);
  await screen.findByText('SMS verified');
  await expectRoute('Dashboard');
});

test.each([
  [{ status: 500 }, /technical difficulties/],
  [{ payloadError: { code: 'DUPLICATE_RESOURCE', detail: 'Again' } }, /too many verification/],
] as const)(
  'a failed resend says so, and a verified e-mail lets the user leave: %j',
  async (fault, text) => {
    const { user, backend } = await openSmsVerification({ isLoginAfterEmailChange: true });
    backend.fail('ResendSmsVerification', fault);

    await user.press(await findButton(/Resend Code/));
    await screen.findByText(text);

    await user.press(await findButton('Close'));
    await expectRoute('Dashboard');
  },
);

test('a failed poll does not lock in a user whose e-mail address is verified', async () => {
  const { user, backend } = await openSmsVerification({ isLoginAfterEmailChange: true });
  await findButton('Continue');
  const poll = () => act(async () => standIns.emit('appState', 'active'));
  await poll();

  backend.fail('ContactInformationVerified', { status: 500 });
  await poll();
  await waitFor(() => expect(standIns.callsTo('errorReporter.error')).not.toEqual([]));

  await user.press(await findButton('Close'));
  await expectRoute('Dashboard');
});

test('an onboarding user who verified outside the app moves on when they come back', async () => {
  const { backend, user } = await renderApp({
    as: 'onboarding',
    prepare: ({ investor }) => (investor('onboarding').emailVerified = false),
  });
  await user.press(await findButton('Close'));
  await findButton('Sign out');

  backend.investor('onboarding').emailVerified = true;
  const asked = backend.requestsTo('ContactInformationVerified').length;
  await act(async () => standIns.emit('appState', 'active'));
  await waitFor(() =>
    expect(backend.requestsTo('ContactInformationVerified').length).toBeGreaterThan(asked),
  );

  const routes = () =>
    JSON.stringify(standIns.navigation?.rootState(), ['routes', 'state', 'name']);
  await waitFor(() => expect(routes()).toContain('OnboardingFlow'));
  expect(routes()).not.toContain('ContactInformationVerification');
  expect(screen.queryByText('Sign out')).toBeNull();
});
