import { screen, waitFor } from '@testing-library/react-native';
import { STORED_PRODUCT_INVESTMENT_KEY } from '@/app/frame/storage/storageKeys';
import { investmentDraft } from '@/testing/investmentDraft';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton, pullToRefresh, untilLoaded } from '@/testing/screenQueries';

const TARGETS = 'FundsTransferTargets';
const SCHEDULES = 'RecurringTransferSchedules';
const OVER_THE_ALLOWANCE = 900_000;

test.each([
  ['TransferFunds', TARGETS, 'pull', undefined],
  ['MoveFunds', TARGETS, 'pull', undefined],
  ['InvestmentConfiguration', TARGETS, 'pull', undefined],
  ['RecurringTransfers', TARGETS, 'press', 'recurringFrequencyDropdown'],
  ['RecurringTransfers', 'BankAccountInfo', 'press', 'recurringFrequencyDropdown'],
  ['RecurringTransfers', SCHEDULES, 'pull', 'recurringFrequencyDropdown'],
  ['MoveFunds', SCHEDULES, 'press', 'recurringIntervalDropdown'],
])('%s says that %s failed, and checks nothing until a %s', async (form, query, cure, picker) => {
  const draft = { ...(await investmentDraft('bank')), amountCents: OVER_THE_ALLOWANCE };
  const { user, backend } = await renderApp({
    as: 'kycNotCompleted',
    stored: { [STORED_PRODUCT_INVESTMENT_KEY]: draft },
  });
  async function pressContinue() {
    await untilLoaded();
    await user.press(await screen.findByRole('button', { name: 'Continue', busy: false }));
  }
  backend.fail(query, { status: 500 });
  await openScreen(form, { initialAmountCents: OVER_THE_ALLOWANCE });
  if (picker) {
    await screen.findByTestId(picker);
    await untilLoaded();
    await user.press(screen.getByTestId(picker));
    await user.press(await screen.findByRole('radio', { name: 'Weekly' }));
  }
  await screen.findByTestId('notification');

  await pressContinue();
  await untilLoaded();
  await expectRoute(form);
  expect(screen.queryByText(/\$0\.00|Required|Please select/)).toBeNull();

  backend.heal();
  await (cure === 'pull' ? pullToRefresh() : pressContinue());
  await waitFor(() => expect(screen.queryByTestId('notification')).toBeNull());
  await pressContinue();
  await expectRoute('VerifyInfo');
});

test('a schedule that was made though its answer was lost counts as a duplicate', async () => {
  const { user, backend } = await renderApp({ as: 'funded', screen: 'RecurringTransfers' });
  backend.fail('CreateRecurringTransferSchedule', 'answerLost');
  await screen.findByText('Tidewater Savings 4821');
  await untilLoaded();
  await user.press(screen.getByTestId('recurringFrequencyDropdown'));
  await user.press(await screen.findByRole('radio', { name: 'Weekly' }));
  await user.press(await findButton('Continue'));
  await user.press(await findButton('Move Money'));
  await screen.findByText('Please Check First');

  await pressBackKey();
  await expectRoute('RecurringTransfers');
  await user.press(await findButton('Continue'));

  await screen.findByText('A recurring transfer with these settings already exists.');
});
