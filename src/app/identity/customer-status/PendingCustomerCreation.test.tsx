import { screen } from '@testing-library/react-native';
import { expectRoute, openScreen, renderApp } from '@/testing/renderApp';

test('gives way to the transfer form once the accounts show a verified customer', async () => {
  const { backend, user } = await renderApp({
    as: 'kycPending',
    screen: 'TransferFlow',
    prepare: (prepared) => prepared.holdProgress(),
  });
  await expectRoute('PendingCustomerCreation');

  backend.moveOn();
  // That screen reads the accounts again.
  await openScreen('ManageBankAccounts');
  await screen.findByText('Manage Bank Accounts');
  await user.press(screen.getByRole('button', { name: 'Back' }));

  await expectRoute('TransferFunds');
});
