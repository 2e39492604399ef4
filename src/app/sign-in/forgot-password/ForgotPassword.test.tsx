import { screen, waitFor } from '@testing-library/react-native';
import { Navigation, strings } from '@/app/vocabulary';
import { allowLogs } from '@/testing/allowLogs';
import { expectRoute, renderApp } from '@/testing/renderApp';

const OPERATION = 'RequestUserPasswordReset';

const open = (email: string, options?: Parameters<typeof renderApp>[0]) =>
  renderApp({ screen: Navigation.ForgotPassword, params: { email }, ...options });

const sendLink = () => screen.findByRole('button', { name: 'Send Link' });

test('two quick taps send one request, with the address trimmed', async () => {
  const { backend, user } = await open(' nico@example.com ');
  const answer = backend.hold(OPERATION);

  await user.press(await sendLink());
  await user.press(await sendLink());
  await waitFor(() => expect(backend.requestsTo(OPERATION)).not.toEqual([]));
  answer();

  expect(await screen.findByText('Password reset email sent!')).toBeOnTheScreen();
  expect(backend.requestsTo(OPERATION)).toMatchObject([
    { credential: 'consumer', variables: { input: { email: 'nico@example.com' } } },
  ]);
});

test('a phone number brought from the log-in page is not sent', async () => {
  const { backend, user } = await open('4045550123');

  await user.press(await sendLink());

  expect(await screen.findByRole('alert')).toHaveTextContent(strings.LOG_IN.INVALID_EMAIL);
  expect(backend.requestsTo(OPERATION)).toEqual([]);
});

test('a refusal is explained, and "Try Again" returns to a form that can be sent', async () => {
  const { backend, user } = await open('nico@example.com');
  backend.fail(OPERATION, { payloadError: { detail: 'too many requests' } }, { times: 1 });

  await user.press(await sendLink());
  expect(await screen.findByText(/Too many requests\./)).toBeOnTheScreen();

  await user.press(screen.getByRole('button', { name: 'Try Again' }));
  await user.press(await sendLink());
  expect(await screen.findByText('Password reset email sent!')).toBeOnTheScreen();
});

test('without an anti-abuse token nothing is sent, and the user is told', async () => {
  allowLogs('No anti-abuse token');
  const { backend, user } = await open('nico@example.com', {
    standIns: { failingCalls: ['antiAbuse.execute'] },
  });

  await user.press(await sendLink());

  await expectRoute(Navigation.Error);
  expect(backend.requestsTo(OPERATION)).toEqual([]);
});
