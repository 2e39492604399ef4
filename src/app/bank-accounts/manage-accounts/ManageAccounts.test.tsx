import { screen, waitFor } from '@testing-library/react-native';
import { expectRoute, renderApp } from '@/testing/renderApp';

test.each([
  ['an empty answer', 'nullPayload'],
  ['a dropped call', 'dropped'],
  ['a refusal', { payloadError: { detail: 'not now' } }],
] as const)('after %s the bank is not reported as removed', async (_, fault) => {
  const { backend, user } = await renderApp({ as: 'bankWaiting', screen: 'ManageBankAccounts' });
  backend.fail('UnlinkBankAccount', fault);

  await user.press(await screen.findByRole('button', { name: /Remove Bank Account/ }));
  await user.press(await screen.findByRole('button', { name: 'Yes, Remove' }));

  expect(await screen.findByText(/Failed to Remove/)).toBeOnTheScreen();
  expect(await screen.findByRole('button', { name: /Remove Bank Account/ })).toBeOnTheScreen();
  expect(screen.queryByText('Successfully Removed')).toBeNull();
});

test('a removed bank is not offered again when the accounts cannot be reloaded', async () => {
  const { backend, user } = await renderApp({ as: 'bankWaiting', screen: 'ManageBankAccounts' });
  await user.press(await screen.findByRole('button', { name: /Remove Bank Account/ }));
  backend.fail('Accounts', 'nullPayload');
  await user.press(await screen.findByRole('button', { name: 'Yes, Remove' }));

  await screen.findByText('Successfully Removed');
  await screen.findByText(/^It appears there was an error/);
  expect(screen.queryByRole('button', { name: /Remove Bank Account/ })).toBeNull();
});

test('a bank whose removal was never answered is looked up, and not offered again', async () => {
  const { backend, user } = await renderApp({ as: 'bankToShare', screen: 'ManageBankAccounts' });
  backend.fail('UnlinkBankAccount', 'answerLost');
  const removal = /Remove Bank Account/;
  await user.press(await screen.findByRole('button', { name: removal }));
  await user.press(await screen.findByRole('button', { name: 'Yes, Remove' }));

  await screen.findByText(/Failed to Remove/);
  await waitFor(() => expect(screen.queryByRole('button', { name: removal })).toBeNull());
});

test('a transfer that is waiting does not keep its bank from being linked', async () => {
  const { user } = await renderApp({
    as: 'noBank',
    screen: 'ManageBankAccounts',
    stored: { fundsTransferParamsKey: { amountCents: 20_000 } },
  });
  await user.press(await screen.findByRole('button', { name: /Link Bank Account/ }));
  await expectRoute('LinkBankAccount');
});
