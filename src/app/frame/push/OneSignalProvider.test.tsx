import { act, screen, waitFor } from '@testing-library/react-native';
import { standIns } from '@/platform/stand-ins/handle';
import { allowLogs } from '@/testing/allowLogs';
import { renderApp } from '@/testing/renderApp';
import { allCategories } from './pushSubscription';

const READ = 'PushNotificationSubscriptionConfiguration';
const settings = { ENV: 'local' };

test('an all-off record is created for a user who has none, but not after a failed read', async () => {
  allowLogs('error fetching push notification configuration');
  const { backend, restart } = await renderApp({
    as: 'newcomer',
    prepare: (server) => server.fail(READ, { status: 500 }, { times: 1 }),
  });
  await waitFor(() => expect(standIns.callsTo('featureFlags.identify')).not.toEqual([]));
  expect(backend.requestsTo(`Create${READ}`)).toEqual([]);

  await restart();
  await waitFor(() =>
    expect(backend.investor('newcomer').pushConfiguration).toMatchObject(allCategories(false)),
  );
  expect(backend.requestsTo(`Create${READ}`)).toHaveLength(1);
});

test('a subscriber is asked once, and withdrawing the permission switches everything off', async () => {
  const { backend, user } = await renderApp({ as: 'seasoned', standIns: { settings } });
  await user.press(await screen.findByRole('button', { name: 'Allow' }));
  await waitFor(() => expect(standIns.get('pushPermission')).toBe('granted'));

  await act(async () => standIns.set({ pushPermission: 'denied' }));
  await waitFor(() =>
    expect(backend.investor('seasoned').pushConfiguration).toMatchObject(allCategories(false)),
  );
  expect(backend.requestsTo(`Update${READ}`)).toHaveLength(1);
  expect(backend.requestsTo(`Create${READ}`)).toEqual([]);
  expect(standIns.callsTo('push.requestPermission')).toHaveLength(1);
});
