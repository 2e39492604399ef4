import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { expectRoute, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton, swipeRow, untilLoaded } from '@/testing/screenQueries';

async function formHasLoaded() {
  await screen.findByTestId('moveFundsScreen');
  await untilLoaded();
}

test('a frequency does not outlive its bank source, so a withdrawal makes no standing debit', async () => {
  const { user, backend } = await renderApp({ as: 'funded', screen: 'MoveFundsFlow' });
  await user.press(await findButton('Move Money'));
  await formHasLoaded();

  await user.press(screen.getByTestId('recurringIntervalDropdown'));
  await user.press(await screen.findByRole('radio', { name: 'Weekly' }));
  await screen.findByText('Starting on:');
  await user.press(screen.getByTestId('fromDropdown'));
  await user.press(await screen.findByTestId('fromSelection1'));
  await waitFor(() => expect(screen.queryByText('Frequency:')).toBeNull());

  await user.press(await findButton('Continue'));
  await expectRoute('TransferConfirmation');
  await user.press(await findButton('Move Money'));
  await expectRoute('FundsTransferSuccess');

  const { schedules, transfers } = backend.investor('funded');
  expect(schedules).toEqual([]);
  expect(transfers.at(-1)).toMatchObject({ direction: 'out', amountCents: 10_000 });
});

test('a digit begins a new amount after a return to the number pad', async () => {
  const { user } = await renderApp({ as: 'funded', screen: 'MoveFundsFlow' });
  await user.press(await findButton('7'));
  await user.press(await findButton('Move Money'));
  await formHasLoaded();
  await pressBackKey();

  await user.press(await findButton('9'));
  expect(screen.getByTestId('numberPadAmount')).toHaveTextContent('$9');
});

test('nothing keeps a schedule from being cancelled: no amount, no allowance, no broken bank', async () => {
  const { user, backend } = await renderApp({
    as: 'seasoned',
    standIns: { pushPermission: 'granted' },
    screen: 'TransfersAndInvestments',
    stored: { signUpForm: { amountCents: 12_300 } },
    prepare(prepared) {
      const investor = prepared.investor('seasoned');
      investor.kycState = 'ACTIVE_HAS_NOT_COMPLETED_KYC';
      for (const schedule of investor.schedules) {
        schedule.amountCents = 900_000;
        schedule.source.state = 'BROKEN';
      }
    },
  });
  await swipeRow('recurringInvestment0', 'Edit');
  await formHasLoaded();
  expect(screen.getByText('$9,000.00')).toBeOnTheScreen();

  await fireEvent.changeText(screen.getByTestId('currencyInput'), '5');
  await user.press(await findButton('Cancel Recurring Transfer'));
  await expectRoute('TransferConfirmation');
  await user.press(await findButton('Yes, Cancel'));
  await expectRoute('TransferOptions');

  expect(backend.investor('seasoned').schedules[0]?.removedAt).toEqual(expect.any(Date));
});
