import { screen, waitFor } from '@testing-library/react-native';
import { Navigation, strings } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { expectRoute, openScreen, renderApp } from '@/testing/renderApp';
import { untilLoaded } from '@/testing/screenQueries';

test('without a campaign no amount is promised, and an invitation is counted but not sent', async () => {
  const { backend, user } = await renderApp({
    as: 'newcomer',
    screen: Navigation.ReferAFriend,
    prepare: ({ world }) => (world.referralCampaign = null),
  });
  expect(await screen.findByText(/each receive a \.\.\. Alderquay credit/)).toBeOnTheScreen();

  await user.press(screen.getByRole('button', { name: 'Invite a Friend' }));

  await expectRoute(Navigation.Error);
  const { affiliateEvents } = backend.investor('newcomer');
  await waitFor(() => expect(affiliateEvents).toContain('INVITE_A_FRIEND_PRESSED'));
});

test('nobody is told of no rewards, or invites in vain, before the answer is there', async () => {
  const { backend, user } = await renderApp({ as: 'newcomer' });
  const answer = backend.hold('ReferralSummaryForCurrentUser');
  await openScreen(Navigation.Rewards);
  await screen.findByText(strings.REFERRAL_REWARDS.YOUR_HISTORY);
  expect(screen.queryByText('$0.00')).toBeNull();
  expect(screen.queryByText(strings.REFERRAL_REWARDS.NO_REWARDS)).toBeNull();

  await openScreen(Navigation.ReferAFriend);
  const invite = { name: 'Invite a Friend' };
  await user.press(await screen.findByRole('button', { ...invite, busy: true }));
  await expectRoute(Navigation.ReferAFriend);

  answer();
  await user.press(await screen.findByRole('button', { ...invite, busy: false }));
  await waitFor(() => expect(standIns.callsTo('shareSheet.open')).toHaveLength(1));
});

test('rewards that failed to load do not read as none earned', async () => {
  await renderApp({
    as: 'seasoned',
    screen: Navigation.Rewards,
    prepare: (backend) => backend.fail('ReferralSummaryForCurrentUser', { status: 500 }),
  });

  expect(await screen.findByText(strings.REFER_A_FRIEND.LOADING_ERROR)).toBeOnTheScreen();
  expect(screen.queryByText('$0.00')).toBeNull();
  expect(screen.queryByText(strings.REFERRAL_REWARDS.NO_REWARDS)).toBeNull();
});

test('a rewards account can be chosen after a failed load, and saved after a refusal', async () => {
  const { backend, user } = await renderApp({
    as: 'newcomer',
    screen: Navigation.RewardsSettings,
    prepare(prepared) {
      prepared.fail('PrimaryAccount', { status: 500 });
      prepared.fail('SetPrimaryAccount', { payloadError: { detail: 'not now' } }, { times: 1 });
    },
  });
  const save = () => user.press(screen.getByRole('button', { name: 'Update Preferences' }));
  await screen.findByText(/It appears there was an error/);

  await save();
  expect(backend.requestsTo('SetPrimaryAccount')).toEqual([]);

  await user.press(screen.getByRole('radio', { checked: false }));
  await save();
  await waitFor(() => expect(backend.requestsTo('SetPrimaryAccount')).toHaveLength(1));
  await untilLoaded();
  expect(screen.getByRole('radio')).toBeChecked();

  await save();
  await expectRoute(Navigation.Dashboard);
  const { accounts, primaryAccountSecureId } = backend.investor('newcomer');
  expect(primaryAccountSecureId).toBe(accounts[0]?.id);
});
