import { screen } from '@testing-library/react-native';
import { NavigationState } from '@/app/vocabulary';
import { keyValueStore } from '@/platform/key-value-store';
import { standIns } from '@/platform/stand-ins/handle';
import { expectRoute, renderApp } from '@/testing/renderApp';

test('polls until the check has passed, and counts the completion', async () => {
  const { backend } = await renderApp({ as: 'kycPending', screen: 'VerifyIdentityPending' });
  await screen.findByText('Processing');
  backend.moveOn();

  await screen.findByText("You're ready to invest!");
  expect(JSON.stringify(standIns.calls).match(/kycCompleted/g)).toHaveLength(1);
});

test('skipping during a transfer asks first, and then cancels the transfer', async () => {
  const { user } = await renderApp({
    as: 'kycPending',
    screen: 'VerifyIdentityPending',
    stored: {
      navigationStateKey: NavigationState.MoveFundsKYC,
      fundsTransferParamsKey: { amountCents: 600_000 },
    },
  });
  await user.press(await screen.findByRole('button', { name: 'Skip for now' }));
  await user.press(await screen.findByRole('button', { name: 'Skip' }));

  await expectRoute('Dashboard');
  expect(await keyValueStore.get('fundsTransferParamsKey')).toBeNull();
  expect(await keyValueStore.get('navigationStateKey')).toBe(NavigationState.SignedIn);
});

test("the check's outcome takes the question about skipping away", async () => {
  const { backend, user } = await renderApp({
    as: 'kycPending',
    screen: 'VerifyIdentityPending',
    stored: { navigationStateKey: NavigationState.MoveFundsKYC },
  });
  await user.press(await screen.findByRole('button', { name: 'Skip for now' }));
  await screen.findByRole('button', { name: 'Skip' });

  backend.moveOn();
  await expectRoute('KycIdentityVerified');
  expect(screen.queryByRole('button', { name: 'Skip' })).toBeNull();
});

test('skipping outside a transfer asks nothing and keeps the stored transfer', async () => {
  const { user } = await renderApp({
    as: 'kycPending',
    screen: 'VerifyIdentityPending',
    stored: { fundsTransferParamsKey: { amountCents: 600_000 } },
  });
  await user.press(await screen.findByRole('button', { name: 'Skip for now' }));

  await expectRoute('Dashboard');
  expect(await keyValueStore.get('fundsTransferParamsKey')).not.toBeNull();
});
