import { act, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton, untilLoaded } from '@/testing/screenQueries';

const stack = () => JSON.stringify(standIns.navigation?.rootState(), ['routes', 'state', 'name']);

// The first test, because the log-in's page must not have been loaded by another.
test('an outage at the start ends for those who go back once it is over, and signs out nobody', async () => {
  const { backend } = await renderApp({
    as: 'funded',
    stored: { savedLoginEmail: 'funded@example.com' },
    standIns: { pushPermission: 'granted' },
    prepare: ({ fail }) => fail('Accounts', { status: 503 }),
  });
  await expectRoute(Navigation.MaintenanceMode);
  await pressBackKey();
  await waitFor(() => expect(backend.requestsTo('Accounts')).toHaveLength(2));
  await expectRoute(Navigation.MaintenanceMode);

  backend.heal();
  await pressBackKey();
  await expectRoute(Navigation.Dashboard);
});

test('one lost answer at the start is asked for again', async () => {
  await renderApp({
    as: 'funded',
    standIns: { pushPermission: 'granted' },
    prepare: ({ fail }) => fail('ContactInformationVerified', 'dropped', { times: 1 }),
  });
  await expectRoute(Navigation.Dashboard);
});

test('a session that is routed under the maintenance screen is usable afterwards', async () => {
  let answers: (() => void)[] = [];
  await renderApp({
    as: 'marlow',
    standIns: { pushPermission: 'granted' },
    prepare({ fail, hold }) {
      fail('AccountsIds', { status: 503 }, { times: 1 });
      answers = [hold('Accounts'), hold('MarlowAccounts')];
    },
  });
  await expectRoute(Navigation.MaintenanceMode);

  await act(async () => answers.forEach((answer) => answer()));
  await waitFor(() => expect(stack()).not.toContain(Navigation.PostLoginLoading));
  await expectRoute(Navigation.MaintenanceMode);

  await pressBackKey();
  await expectRoute(Navigation.Dashboard);
  await waitFor(() => expect(screen.queryByTestId('loadingVeil')).toBeNull());
});

test('an outage after a change of e-mail address leads on to its verification', async () => {
  const { backend, user } = await renderApp({
    as: 'funded',
    screen: Navigation.ProfileInformation,
    standIns: { pushPermission: 'granted' },
    prepare: ({ investor }) => (investor('funded').smsVerified = false),
  });
  await user.paste(await screen.findByLabelText(/^Email/), 'new@example.com');
  await untilLoaded();
  backend.fail('Accounts', { status: 503 });
  const answer = backend.hold('ContactInformationVerified');
  await user.press(await findButton(/^Save/));

  await waitFor(() => expect(stack()).toContain(Navigation.ContactInformationVerification));
  await expectRoute(Navigation.MaintenanceMode);
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(stack().match(/MaintenanceMode/g)).toHaveLength(1);

  await act(async () => answer());
  backend.heal();
  await pressBackKey();
  await expectRoute(Navigation.ContactInformationVerification);
});

test('a query that stays down keeps nobody from its screen', async () => {
  await renderApp({
    as: 'seasoned',
    screen: Navigation.TransferHistory,
    standIns: { pushPermission: 'granted' },
    prepare: ({ fail }) => fail('FundsTransferList', { status: 503 }),
  });
  await expectRoute(Navigation.MaintenanceMode);
  await pressBackKey();
  await screen.findByText(/technical difficulties/);
  await expectRoute(Navigation.TransferHistory);

  await openScreen(Navigation.Security);
  await pressBackKey();
  await expectRoute(Navigation.MaintenanceMode);
});

test('the update screen takes an open dialog away', async () => {
  const { user } = await renderApp({ as: 'unverifiedContact', standIns: { buildNumber: '100' } });
  await user.press(await findButton('Close'));
  await findButton('Sign out');

  await act(async () => standIns.set({ minimumBuildNumber: 101 }));
  await screen.findByText('Time to Update!');
  await waitFor(() => expect(screen.queryByText('Sign out')).toBeNull());
});
