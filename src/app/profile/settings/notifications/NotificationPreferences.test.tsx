import { screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { renderApp } from '@/testing/renderApp';

const UPDATE = 'UpdatePushNotificationSubscriptionConfiguration';

const open = (prepare?: NonNullable<Parameters<typeof renderApp>[0]>['prepare']) =>
  renderApp({
    as: 'seasoned',
    screen: Navigation.NotificationPreferences,
    standIns: { pushPermission: 'granted', settings: { ENV: 'local' } },
    prepare,
  });

const transfers = () => screen.findByRole('switch', { name: 'Transfers' });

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

test('preferences that cannot be loaded show no switches', async () => {
  await open((backend) => backend.fail('PushNotificationSubscriptionConfiguration', 'dropped'));

  expect(await screen.findByText(/Pull down to refresh/)).toBeOnTheScreen();
  expect(screen.queryByRole('switch')).toBeNull();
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
