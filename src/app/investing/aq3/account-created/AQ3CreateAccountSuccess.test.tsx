import { screen } from '@testing-library/react-native';
import { Navigation } from '@/app/vocabulary';
import { allowLogs } from '@/testing/allowLogs';
import { expectRoute, renderApp } from '@/testing/renderApp';

test.each([
  ['autoOnly', Navigation.TransferFunds],
  ['newcomer', Navigation.LinkBankAccount],
  ['international', Navigation.InternationalLanding],
] as const)('"Add Funds" leads %s to %s', async (as, next) => {
  allowLogs('Event name is too long for Firebase');
  const { user } = await renderApp({ as, screen: Navigation.AQ3CreateAccountSuccess });

  await user.press(await screen.findByRole('button', { name: 'Add Funds', busy: false }));

  await expectRoute(next);
});
