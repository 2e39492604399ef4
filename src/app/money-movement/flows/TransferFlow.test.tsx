import { screen } from '@testing-library/react-native';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';

test('the transfer flow waits until the payment customer has been created', async () => {
  const { backend } = await renderApp({
    as: 'kycPending',
    screen: 'TransferFlow',
    prepare: (prepared) => prepared.holdProgress(),
  });
  await expectRoute('PendingCustomerCreation');

  backend.moveOn();
  // The waiting screen asks nothing itself, and this one reloads the accounts.
  await openScreen('MoveFunds');
  await screen.findByTestId('moveFundsScreen');
  await pressBackKey();

  await expectRoute('TransferFunds');
});

test('each option of the hub opens its own form, whichever was opened last', async () => {
  const { user } = await renderApp({ as: 'funded', screen: 'TransferOptions' });
  const press = async (name: string) => user.press(await screen.findByRole('button', { name }));

  await press('Set up recurring transfers');
  await expectRoute('RecurringTransfers');
  await press('Back');
  await expectRoute('TransferOptions');

  await press('One time transfer');
  await expectRoute('TransferFunds');
});
