import { screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { expectRoute, renderApp } from '@/testing/renderApp';

const row = (name: string) => screen.findByRole('button', { name });

test.each([
  ['staff', Navigation.ManageBankAccounts],
  ['kycPending', Navigation.PendingCustomerCreation],
] as const)('Manage Bank Accounts takes %s to %s', async (as, route) => {
  const { user } = await renderApp({
    as,
    screen: Navigation.TabProfileMenu,
    prepare: (backend) => backend.holdProgress(),
  });

  await user.press(await row('Manage Bank Accounts'));

  await expectRoute(route);
});

test('Rewards Earned opens without waiting for its affiliate event', async () => {
  const { backend, user } = await renderApp({ as: 'staff', screen: Navigation.TabProfileMenu });
  backend.hold('RecordAffiliateEvent');

  await user.press(await row('Rewards Earned'));

  await expectRoute(Navigation.Rewards);
  await waitFor(() =>
    expect(backend.investor('staff').affiliateEvents).toContain('REWARDS_EARNED_PRESSED'),
  );
});

test('Help Center opens the support chat', async () => {
  const { user } = await renderApp({ as: 'staff', screen: Navigation.TabProfileMenu });

  await user.press(await row('Help Center'));

  expect(standIns.callsTo('supportChat.present')).toHaveLength(1);
});

test('whoever has no investor account can still sign out', async () => {
  const { user } = await renderApp({
    as: 'marlow',
    screen: Navigation.TabProfileMenu,
    prepare: ({ investor }) => void investor('marlow').accounts.shift(),
  });

  await user.press(await row('Sign Out'));

  await expectRoute(Navigation.Landing);
});

test('automatic investing can be switched off from here', async () => {
  const { backend, user } = await renderApp({ as: 'autoOnly', screen: Navigation.TabProfileMenu });

  await user.press(await row('Auto-Investor Account Settings'));
  await user.press(await screen.findByRole('switch', { name: 'Auto Invest', checked: true }));

  await waitFor(() =>
    expect(backend.investor('autoOnly').accounts[0]?.autoInvestorAccountConfig?.paused).toBe(true),
  );
});
