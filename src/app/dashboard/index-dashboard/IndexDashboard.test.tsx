import { screen, waitFor, within } from '@testing-library/react-native';
import type { DisbursementsOverTimeQuery } from '@/app/api/generated/operations';
import { alterAnswers } from '@/testing/alterAnswers';
import { expectRoute, openScreen, renderApp } from '@/testing/renderApp';
import { findButton, pullToRefresh } from '@/testing/screenQueries';

const REQUESTS = ['DisbursementsSummary', 'DisbursementsOverTime'];

test('disbursements that failed to load show no figure, and a return or a pull asks again', async () => {
  const { backend, user } = await renderApp({
    as: 'corbelOnly',
    screen: 'IndexDashboard',
    standIns: { pushPermission: 'granted' },
    prepare: ({ fail }) => REQUESTS.forEach((name) => fail(name, 'dropped', { times: 1 })),
  });
  const card = within(await screen.findByTestId('disbursementsChart'));
  await card.findByText('Error fetching data');
  await waitFor(() => expect(card.getAllByText('$-')).toHaveLength(3));

  await user.press(await findButton('Money at Work'));
  await expectRoute('CorbelInvestmentHistory');
  await user.press(await findButton(/back/i));
  await expectRoute('IndexDashboard');
  await waitFor(() => expect(card.getByTestId('Total Disbursed')).toHaveTextContent(/\$[1-9]/));
  await waitFor(() => expect(card.queryByText('Error fetching data')).toBeNull());

  REQUESTS.forEach((name) => backend.fail(name, 'dropped'));
  await pullToRefresh();
  await card.findByText('Error fetching data');
  await waitFor(() => expect(card.getAllByText('$-')).toHaveLength(3));
});

test('a week without a payment does not tell whoever has been paid to wait for a first one', async () => {
  const { user } = await renderApp({ as: 'corbelOnly' });
  alterAnswers<DisbursementsOverTimeQuery>('DisbursementsOverTime', (data) => {
    for (const day of data.OneWeek ?? []) if (day) day.amountCents = 0;
  });
  await openScreen('IndexDashboard');
  const card = within(await screen.findByTestId('disbursementsChart'));
  await user.press(await card.findByRole('radio', { name: 'This Week' }));

  await card.findByText('You have no repayments at this time.');
});
