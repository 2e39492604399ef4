import { act, screen, waitFor } from '@testing-library/react-native';
import { allCategories } from '@/app/frame/push/pushSubscription';
import { Navigation } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { allowLogs } from '@/testing/allowLogs';
import { openScreen, renderApp } from '@/testing/renderApp';
import { findButton, untilLoaded } from '@/testing/screenQueries';

const READ = 'PushNotificationSubscriptionConfiguration';
const UPDATE = `Update${READ}`;

const open = (prepare?: NonNullable<Parameters<typeof renderApp>[0]>['prepare']) =>
  renderApp({
    as: 'seasoned',
    screen: Navigation.NotificationPreferences,
    standIns: { pushPermission: 'granted', settings: { ENV: 'local' } },
    prepare,
  });

async function findSwitch(name: string) {
  await screen.findByRole('switch', { name });
  await untilLoaded();
  return screen.getByRole('switch', { name });
}
const transfers = () => findSwitch('Transfers');

test('a switch moves only when the backend accepts, and no other flag moves with it', async () => {
  const { backend, user } = await open();
  const before = backend.investor('seasoned').pushConfiguration;
  backend.fail(UPDATE, 'nullPayload', { times: 1 });

  await user.press(await transfers());
  expect(await screen.findByText('Update failed. Try again')).toBeOnTheScreen();
  expect(await transfers()).toBeChecked();

  await user.press(await transfers());
  await waitFor(async () => expect(await transfers()).not.toBeChecked());
  expect(backend.investor('seasoned').pushConfiguration).toEqual({
    ...before,
    subscribedToTransfers: false,
  });
  expect(standIns.callsTo('push.requestPermission')).toEqual([]);
});

test("a switch goes by the update's answer, and the next one does not undo it", async () => {
  const { backend, user } = await open();
  await transfers();
  const reads = backend.requestsTo(READ).length;

  for (const name of ['Transfers', 'Alerts']) {
    await user.press(await findSwitch(name));
    await screen.findByRole('switch', { name, checked: false });
  }

  expect(backend.requestsTo(READ)).toHaveLength(reads);
  expect(backend.investor('seasoned').pushConfiguration).toMatchObject({
    subscribedToTransfers: false,
    subscribedToErrors: false,
  });
});

test('preferences that cannot be read afresh show no switches', async () => {
  allowLogs('error fetching push notification configuration');
  const { backend } = await renderApp({ as: 'seasoned' });
  backend.fail(READ, 'dropped');
  await openScreen(Navigation.NotificationPreferences);

  expect(await screen.findByText(/Pull down to refresh/)).toBeOnTheScreen();
  expect(screen.queryByRole('switch')).toBeNull();
});

test('allowing notifications before a switch is answered turns on no other category', async () => {
  const { backend, user } = await renderApp({
    as: 'staff',
    screen: Navigation.NotificationPreferences,
    standIns: { pushPermission: 'undecided', settings: { ENV: 'local' } },
  });
  const answer = backend.hold(UPDATE);

  await user.press(await transfers());
  await user.press(await findButton('Allow'));
  await waitFor(() => expect(standIns.get('pushPermission')).toBe('granted'));
  await act(async () => answer());

  await screen.findByRole('switch', { name: 'Transfers', checked: true });
  expect(backend.investor('staff').pushConfiguration).toMatchObject({
    ...allCategories(false),
    subscribedToTransfers: true,
  });
});

test.each([
  ['local', [{ fallBackToSettings: true }]],
  ['test', undefined],
])('turning a category on in a %s build asks the system %j', async (ENV, request) => {
  const { user } = await renderApp({
    as: 'staff',
    screen: Navigation.NotificationPreferences,
    standIns: { pushPermission: 'undecided', settings: { ENV } },
  });

  await user.press(await transfers());

  await waitFor(async () => expect(await transfers()).toBeChecked());
  expect(standIns.callsTo('push.requestPermission')[0]).toEqual(request);
});
