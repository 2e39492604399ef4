import { act, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { renderApp } from '@/testing/renderApp';
import type { Backend } from '../../../../local-backend/createBackend.ts';
import { daysAgo } from '../../../../local-backend/world/calendar.ts';
import { invest, repay } from '../../../../local-backend/world/ledger.ts';
import { found } from '../../../../local-backend/world/refuse.ts';
import { isOnOffer } from '../../../../local-backend/world/securities.ts';

const REPAID_COUNT = 55;

/** More repayments on one day than two pages hold. */
function repayManyLoans(backend: Backend) {
  const account = found(backend.investor('funded').accounts[0], 'Account');
  const security = found(backend.world.loans.find(isOnOffer), 'Loan');
  for (let count = 0; count < REPAID_COUNT; count += 1) {
    const investment = invest(
      account,
      { security, cents: 1000 },
      { at: daysAgo(9), settled: true },
    );
    repay(investment, { principalCents: 1000, interestCents: 1, at: daysAgo(1) });
  }
}

test('a month that failed says so, then loads all its pages once', async () => {
  const { backend, user } = await renderApp({
    as: 'funded',
    screen: 'Repayments',
    prepare: repayManyLoans,
  });
  const month = await screen.findByRole('button', { name: /\$550\.55/ });

  backend.fail('RepaidInvestments', 'dropped', { times: 1 });
  await user.press(month);
  await screen.findByText('Error fetching data');
  expect(screen.queryByRole('progressbar')).toBeNull();

  await user.press(month);
  await user.press(month);
  await waitFor(() => expect(screen.getAllByText('$10.01')).toHaveLength(REPAID_COUNT));
  await user.press(month);
  await user.press(month);

  expect(backend.requestsTo('RepaidInvestments')).toHaveLength(1 + 3);
});

test('a failed load is not taken for an empty history, and a pull asks again', async () => {
  const { backend } = await renderApp({
    as: 'funded',
    screen: 'Repayments',
    prepare: (prepared) => prepared.fail('MonthlyRepaymentsSummary', 'dropped'),
  });
  await screen.findByText('Error fetching data');
  expect(screen.queryByText('No data available')).toBeNull();

  backend.heal();
  const refreshControl: ReactElement<{ onRefresh: () => void }> =
    screen.getByTestId('screenScrollView').props.refreshControl;
  await act(async () => refreshControl.props.onRefresh());

  await screen.findByText('No data available');
});
