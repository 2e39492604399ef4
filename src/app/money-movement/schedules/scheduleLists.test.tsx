import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { allowLogs } from '@/testing/allowLogs';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton, pullToRefresh, swipeRow, untilLoaded } from '@/testing/screenQueries';
import { dayOf, daysAhead } from '../../../../local-backend/world/calendar.ts';

const TRANSFERS = 'RecurringTransferSchedules';
const INVESTMENTS = 'GetRecurringFtLinkedInvestmentSchedule';
const HISTORY = 'FundsTransferList';
const LIST = 'TransfersAndInvestments';
const TRY_AGAIN = 'Try Again';

const start = { as: 'seasoned', standIns: { pushPermission: 'granted' } } as const;

test.each([
  ['TransferOptions', TRANSFERS, /\(0\)/],
  ['TransferOptions', HISTORY, /^No transfer history/],
  [LIST, TRANSFERS, /\(\d\)/],
  [LIST, INVESTMENTS, /\(\d\)/],
  ['TransferHistory', HISTORY, /of 1/],
])('%s shows a failed %s as an error, until a pull', async (name, query, falsehood) => {
  allowLogs('RecurringFtLinkedInvestmentSchedules error');
  const { backend } = await renderApp(start);
  backend.fail(query, { status: 500 });
  await openScreen(name);

  await screen.findByText(TRY_AGAIN);
  expect(screen.queryByText(falsehood)).toBeNull();

  backend.heal();
  await pullToRefresh();
  await waitFor(() => expect(screen.queryByText(TRY_AGAIN)).toBeNull());
});

test('the hub reads its schedules again with the accounts', async () => {
  const { backend } = await renderApp({ ...start, screen: 'TransferOptions' });
  await screen.findByText('Scheduled Recurring Transfers (2)');

  backend.investor('seasoned').schedules.shift();
  await openScreen('ManageBankAccounts');

  await screen.findByText('Scheduled Recurring Transfers (1)', { includeHiddenElements: true });
});

test.each([
  ['RecurringTransfers', 'TransferOptions', 'scheduledTransfer', 0, ['Continue', 'Move Money']],
  ['MoveFunds', LIST, 'recurringInvestment0', 0, ['Continue', 'Move Money']],
  ['RecurringInvestmentEdit', LIST, 'recurringInvestmentSchedule0', 1, ['Update']],
])(
  '%s saves a schedule as it stands, not as its row had it',
  async (form, list, row, at, buttons) => {
    const { user, backend } = await renderApp({
      ...start,
      screen: list,
      prepare: (prepared) => void prepared.investor('seasoned').schedules.shift(),
    });
    await screen.findByTestId(row);
    const schedule = backend.investor('seasoned').schedules[at];
    const changed = { amountCents: 1000, scheduleStartOn: dayOf(daysAhead(40)) };
    Object.assign(schedule ?? {}, changed, { updatedAt: null });

    await swipeRow(row, 'Edit');
    await expectRoute(form);
    await screen.findByTestId('currencyInput');
    await untilLoaded();
    for (const name of buttons) await user.press(await findButton(name));

    await waitFor(() =>
      expect(schedule).toMatchObject({ ...changed, updatedAt: expect.any(Date) }),
    );
  },
);

test.each([
  [TRANSFERS, 'recurringInvestment0', '$400.00'],
  [INVESTMENTS, 'recurringInvestmentSchedule0', '$50.00'],
])(
  'a cancelled schedule goes at once, and stays gone when %s fails',
  async (query, row, amount) => {
    allowLogs('RecurringFtLinkedInvestmentSchedules error');
    const { user, backend } = await renderApp({ ...start, screen: LIST });
    await screen.findByText('Recurring Transfers & Investments (3)');
    const shown = () =>
      screen.queryByTestId(row) && within(screen.getByTestId(row)).queryByText(amount);
    expect(shown()).not.toBeNull();

    backend.fail(query, { status: 500 });
    const answer = backend.hold(query);
    await swipeRow(row, 'Cancel');
    await user.press(await findButton('Yes, Cancel'));
    await screen.findByText('Recurring Transfers & Investments (2)');

    answer();
    await screen.findByText(TRY_AGAIN);
    expect(shown()).toBeNull();
  },
);

test('a recurring investment that was just lowered is never shown at its old amount', async () => {
  const { user, backend } = await renderApp({ ...start, screen: LIST });
  await swipeRow('recurringInvestmentSchedule0', 'Edit');
  const amount = await screen.findByTestId('currencyInput');
  await untilLoaded();
  await fireEvent.changeText(amount, '1000');
  const listReads = backend.requestsTo(INVESTMENTS).length;
  await user.press(await findButton('Update'));
  await expectRoute('InvestmentSuccess');
  expect(backend.requestsTo(INVESTMENTS)).toHaveLength(listReads);
  await pressBackKey();

  const answer = backend.hold(INVESTMENTS);
  await openScreen(LIST);
  await screen.findByTestId('recurringInvestment0');
  expect(screen.queryByTestId('recurringInvestmentSchedule0')).toBeNull();

  answer();
  expect(await screen.findByTestId('recurringInvestmentSchedule0')).toHaveTextContent(/\$10\.00/);
});
