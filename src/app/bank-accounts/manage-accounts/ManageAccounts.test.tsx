import { screen } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';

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
