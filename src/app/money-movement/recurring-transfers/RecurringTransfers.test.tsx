import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { expectRoute, openScreen, renderApp } from '@/testing/renderApp';
import { findButton, untilLoaded } from '@/testing/screenQueries';
import { linkBank } from '../../../../local-backend/world/accounts.ts';
import { dayOf, daysAhead } from '../../../../local-backend/world/calendar.ts';
import { deposit } from '../../../../local-backend/world/ledger.ts';
import { addSchedule } from '../../../../local-backend/world/schedules.ts';

async function formHasLoaded() {
  await screen.findByTestId('roundUpSettingsScreen');
  await untilLoaded();
}

test('a schedule needs a frequency, and one over the allowance needs identity verification', async () => {
  const { user } = await renderApp({ as: 'kycNotCompleted', screen: 'RecurringTransfers' });
  await formHasLoaded();

  await user.press(await findButton('Continue'));
  expect(await screen.findByText('required')).toBeOnTheScreen();

  await user.press(screen.getByTestId('recurringFrequencyDropdown'));
  await user.press(await screen.findByRole('radio', { name: 'Weekly' }));
  await screen.findByText('Next Transfer On:');
  await fireEvent.changeText(screen.getByTestId('currencyInput'), '500001');
  await user.press(await findButton('Continue'));
  await expectRoute('VerifyInfo');
});

test.each([
  ['past', 'MONTHLY', -20],
  ['hidden', 'FIRST_AND_FIFTEENTH', 40],
])('a stored transfer brings its frequency, but not a %s start day', async (_, interval, days) => {
  const scheduleStartOn = `${dayOf(daysAhead(days))}T12:00:00.000Z`;
  const { user, backend } = await renderApp({
    as: 'funded',
    screen: 'RecurringTransfers',
    stored: { fundsTransferParamsKey: { amountCents: 7500, interval, scheduleStartOn } },
  });
  await formHasLoaded();

  await user.press(await findButton('Continue'));
  expect(await screen.findByText('No account selected')).toBeOnTheScreen();

  await user.press(screen.getByTestId('fromDropdown'));
  await user.press(await screen.findByTestId('toSelection0'));
  await waitFor(() => expect(screen.queryByText('Select an item')).toBeNull());
  await user.press(await findButton('Continue'));
  await user.press(await findButton('Move Money'));
  await expectRoute('FundsTransferSuccess');

  expect(backend.investor('funded').schedules).toMatchObject([
    { amountCents: 7500, interval, scheduleStartOn: dayOf(daysAhead(1)) },
  ]);
});

test('the minimum of a first transfer holds for the account that the schedule pays into', async () => {
  let id = '';
  const { user } = await renderApp({
    as: 'bankToShare',
    prepare({ investor }) {
      const [, funded] = investor('bankToShare').accounts;
      if (funded) ({ id } = addSchedule(funded, { amountCents: 5_000, interval: 'MONTHLY' }));
    },
  });
  await openScreen('RecurringTransfers', {
    transferActivityType: 'editRecurring',
    fundsTransferParams: { recurringTransferSchedule: { id } },
  });
  await formHasLoaded();

  await user.press(await findButton('Continue'));

  await expectRoute('TransferConfirmation');
});

test('a first deposit made elsewhere ends its minimum, though the accounts have not reloaded', async () => {
  const { backend, user } = await renderApp({
    as: 'newcomer',
    prepare: ({ investor }) =>
      investor('newcomer').accounts.forEach((account) => linkBank(account)),
  });
  backend.investor('newcomer').accounts.forEach((account) => deposit(account, 250_000));
  backend.fail('Accounts', 'dropped');
  await openScreen('RecurringTransfers', { initialAmountCents: 5_000 });
  await formHasLoaded();
  await user.press(screen.getByTestId('recurringFrequencyDropdown'));
  await user.press(await screen.findByRole('radio', { name: 'Weekly' }));
  await user.press(await findButton('Continue'));

  await expectRoute('TransferConfirmation');
});
