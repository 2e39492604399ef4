import { act, screen, waitFor } from '@testing-library/react-native';
import { standIns } from '@/platform/stand-ins/handle';
import { renderApp } from '@/testing/renderApp';
import { findButton, pullToRefresh } from '@/testing/screenQueries';
import type { Backend } from '../../../../local-backend/createBackend.ts';
import { daysAgo } from '../../../../local-backend/world/calendar.ts';
import { invest, repay } from '../../../../local-backend/world/ledger.ts';
import { found } from '../../../../local-backend/world/refuse.ts';
import { isOnOffer } from '../../../../local-backend/world/securities.ts';

/** More than two pages hold. */
const REPAID_COUNT = 55;

afterEach(() => jest.restoreAllMocks());

const rowCount = () => screen.getByTestId('repaymentHistory').props.data.length;

function repayLoans(backend: Backend, loanCount: number) {
  const account = found(backend.investor('funded').accounts[0], 'Account');
  const security = found(backend.world.loans.find(isOnOffer), 'Loan');
  for (let count = 0; count < loanCount; count += 1) {
    const investment = invest(
      account,
      { security, cents: 1000 },
      { at: daysAgo(9), settled: true },
    );
    repay(investment, { principalCents: 1000, interestCents: 1, at: daysAgo(1) });
  }
}

test('a month that failed says so, then loads all its pages once and draws only a part', async () => {
  const { backend, user } = await renderApp({
    as: 'funded',
    screen: 'Repayments',
    prepare: (prepared) => repayLoans(prepared, REPAID_COUNT),
  });
  const month = await screen.findByRole('button', { name: /\$550\.55/ });

  backend.fail('RepaidInvestments', 'nullPayload', { times: 1 });
  await user.press(month);
  await screen.findByText('Error fetching data');
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());

  await user.press(month);
  await user.press(month);
  // The month's heading and its end are rows too.
  await waitFor(() => expect(rowCount()).toBe(REPAID_COUNT + 2));
  expect(screen.getAllByText('$10.01').length).toBeLessThan(REPAID_COUNT);
  await user.press(month);
  await user.press(month);

  expect(backend.requestsTo('RepaidInvestments')).toHaveLength(1 + 3);
});

test('a pull on the earnings reloads the card, the months and the open month', async () => {
  const { backend, user } = await renderApp({
    as: 'funded',
    screen: 'Earnings',
    standIns: { pushPermission: 'granted' },
    prepare: (prepared) => repayLoans(prepared, 1),
  });
  const expectTotalRepaid = (text: string) =>
    waitFor(() =>
      expect(screen.getByTestId('Total Repaid')).toHaveTextContent(`Total Repaid${text}`),
    );
  await user.press(await findButton(/\$10\.01/));
  await screen.findByTestId('repaidInvestment');

  repayLoans(backend, 1);
  await pullToRefresh('repaymentHistory');
  await findButton(/\$20\.02/);
  await waitFor(() => expect(screen.getAllByTestId('repaidInvestment')).toHaveLength(2));
  await expectTotalRepaid('$20.02');
  await waitFor(() => expect(backend.requestsTo('DisbursementsOverTime')).toHaveLength(2));

  backend.fail('Accounts', 'dropped');
  await pullToRefresh('repaymentHistory');
  await expectTotalRepaid('$-');
});

test('whoever comes back after a while finds the open month as it is now', async () => {
  const { backend, user } = await renderApp({
    as: 'funded',
    screen: 'Repayments',
    prepare: (prepared) => repayLoans(prepared, 1),
  });
  await user.press(await findButton(/\$10\.01/));
  await screen.findByTestId('repaidInvestment');

  repayLoans(backend, 1);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5 * 60_000);
  await act(async () => standIns.emit('appState', 'active'));
  await waitFor(() => expect(screen.getAllByTestId('repaidInvestment')).toHaveLength(2));
});

test('a reload puts no spinner over the months, which would push them down', async () => {
  const { backend } = await renderApp({
    as: 'funded',
    screen: 'Repayments',
    prepare: (prepared) => repayLoans(prepared, 1),
  });
  await findButton(/\$10\.01/);

  backend.hold('MonthlyRepaymentsSummary');
  await pullToRefresh('repaymentHistory');
  await waitFor(() => expect(backend.requestsTo('MonthlyRepaymentsSummary')).toHaveLength(2));

  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a failed load is not taken for an empty history, and a pull asks again', async () => {
  const { backend } = await renderApp({
    as: 'funded',
    screen: 'Repayments',
    prepare: (prepared) => prepared.fail('MonthlyRepaymentsSummary', 'nullPayload'),
  });
  await screen.findByText('Error fetching data');
  expect(screen.queryByText('No data available')).toBeNull();

  backend.heal();
  await pullToRefresh('repaymentHistory');

  await screen.findByText('No data available');
});
