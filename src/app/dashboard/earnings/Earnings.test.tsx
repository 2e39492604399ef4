import { screen, waitFor } from '@testing-library/react-native';
import { standIns } from '@/platform/stand-ins/handle';
import { renderApp } from '@/testing/renderApp';

const INVITATION = 'Would you like to be notified of your repayment activity?';

test('accepting the invitation to notifications closes it and asks for the permission', async () => {
  const { user } = await renderApp({
    as: 'funded',
    screen: 'Earnings',
    standIns: { settings: { ENV: 'local' } },
  });
  await screen.findByText(INVITATION);

  await user.press(await screen.findByRole('button', { name: 'Yes, Notify Me' }));

  await waitFor(() => expect(standIns.callsTo('push.requestPermission')).toHaveLength(1));
  await waitFor(() => expect(screen.queryByText(INVITATION)).toBeNull());
});
