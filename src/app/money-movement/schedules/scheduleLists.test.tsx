import { screen, waitFor } from '@testing-library/react-native';
import { expectRoute, openScreen, renderApp } from '@/testing/renderApp';
import { findButton, pullToRefresh, swipeRow, untilLoaded } from '@/testing/screenQueries';
import { dayOf, daysAhead } from '../../../../local-backend/world/calendar.ts';

const TRANSFERS = 'RecurringTransferSchedules';
const INVESTMENTS = 'GetRecurringFtLinkedInvestmentSchedule';
const HISTORY = 'FundsTransferList';
const LIST = 'TransfersAndInvestments';
const ERROR = 'It appears there was an error.';

const start = { as: 'seasoned', standIns: { pushPermission: 'granted' } } as const;

test.each([
  ['TransferOptions', TRANSFERS, /\(0\)/],
  ['TransferOptions', HISTORY, /^No transfer history/],
  [LIST, TRANSFERS, /\(\d\)/],
  [LIST, INVESTMENTS, /\(\d\)/],
  ['TransferHistory', HISTORY, /of 1/],
])('%s shows a failed %s as an error, until a pull', async (name, query, falsehood) => {
  const { backend } = await renderApp(start);
  backend.fail(query, { status: 500 });
  await openScreen(name);

  await screen.findByText(ERROR);
  expect(screen.queryByText(falsehood)).toBeNull();

  backend.heal();
  await pullToRefresh();
  await waitFor(() => expect(screen.queryByText(ERROR)).toBeNull());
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
