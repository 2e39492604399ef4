import { screen } from '@testing-library/react-native';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton } from '@/testing/screenQueries';
import { accountSinceJoining } from '../../../../local-backend/seeds/builders.ts';
import { deposit } from '../../../../local-backend/world/ledger.ts';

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

test('a Marlow balance can be moved out without any investor account', async () => {
  const { user } = await renderApp({
    as: 'marlow',
    screen: 'TransferOptions',
    prepare: ({ investor }) => void investor('marlow').accounts.shift(),
  });
  await user.press(await screen.findByText('Move funds'));
  await user.press(await findButton('Continue'));

  await expectRoute('TransferConfirmation');
});

test('a move between accounts needs no bank', async () => {
  const { user } = await renderApp({
    as: 'bankSuspended',
    screen: 'TransferOptions',
    prepare({ investor }) {
      const owner = investor('bankSuspended');
      owner.accounts.forEach((account) => deposit(account, 250_000, { settled: true }));
      accountSinceJoining(owner, 'INVESTOR_AUTO');
    },
  });
  await user.press(await findButton('One time transfer'));

  for (const [side, choice] of [
    ['fromDropdown', 'fromSelection0'],
    ['toDropdown', 'toSelection0'],
  ] as const) {
    await user.press(await screen.findByTestId(side));
    await user.press(await screen.findByTestId(choice));
  }
  await user.press(await findButton('Continue'));

  await expectRoute('TransferConfirmation');
});
