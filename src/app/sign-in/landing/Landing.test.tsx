import { screen, waitFor } from '@testing-library/react-native';
import { AppConstants, Navigation, strings } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { allowLogs } from '@/testing/allowLogs';
import { expectRoute, renderApp } from '@/testing/renderApp';

const signUp = () => screen.findByRole('button', { name: 'Get a Free Account' });
const events = () =>
  standIns
    .callsTo('featureFlags.track')
    .map(([name]) => String(name))
    .filter((name) => /^(landing|onboarding)/.test(name));

test('signing up asks for the tracking permission and starts the funnel', async () => {
  const { user } = await renderApp({ standIns: { settings: { ENV: 'local' } } });

  await user.press(await signUp());

  expect(standIns.callsTo('trackingPermission.request')).toHaveLength(1);
  expect(events()).toEqual(['landingClickHere', 'onboardingRegistrationFunnelEntered']);
});

test('while there is a waitlist, signing up only opens it, or says that it cannot', async () => {
  const waitlist = 'https://example.com/waitlist';
  const { user } = await renderApp({
    standIns: { flags: { TurnOnInvestorRegistrationWaitlist: waitlist } },
  });

  await user.press(await signUp());
  expect(standIns.callsTo('links.open')).toEqual([[waitlist]]);
  expect(events()).toEqual([]);

  standIns.set({ failingCalls: ['links.open'] });
  await user.press(await signUp());
  await expectRoute(Navigation.Error);
});

test('a failing chat is tried once more, and questions go to the help centre', async () => {
  allowLogs('supportChat.logInAsGuest failed');
  const failingCalls = ['supportChat.logInAsGuest', 'supportChat.presentMessageComposer'];
  const { user } = await renderApp({ standIns: { failingCalls } });

  await user.press(await screen.findByRole('link', { name: strings.LANDING.QUESTIONS }));

  expect(standIns.callsTo('links.open')).toEqual([[AppConstants.AQ_SUPPORT_FAQ_URL]]);
  expect(events()).toEqual(['landingHelpCenter']);
  await waitFor(() => expect(standIns.callsTo('supportChat.logInAsGuest')).toHaveLength(2));
  expect(standIns.callsTo('supportChat.logOut')).toHaveLength(1);
});

test('a test host that cannot be reached is named until it answers', async () => {
  const { backend } = await renderApp({
    withoutAppToken: true,
    prepare: ({ fail }) => fail('IssueApiConsumerJwt', 'dropped'),
  });
  expect(await screen.findByText('connection to host failed')).toBeOnTheScreen();

  backend.heal();
  await waitFor(() => expect(screen.queryByText('connection to host failed')).toBeNull());
});
