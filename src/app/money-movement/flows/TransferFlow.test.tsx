import { screen } from '@testing-library/react-native';
import { expectRoute, renderApp } from '@/testing/renderApp';

test('the transfer flow waits for a payment customer who is still being created', async () => {
  await renderApp({
    as: 'kycPending',
    screen: 'TransferFlow',
    prepare: (backend) => backend.holdProgress(),
  });

  await expectRoute('PendingCustomerCreation');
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
