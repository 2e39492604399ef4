import { screen, waitFor, within } from '@testing-library/react-native';
import { expectRoute, renderApp } from '@/testing/renderApp';

const REQUESTS = ['DisbursementsSummary', 'DisbursementsOverTime'];

test('disbursements that failed to load show no figure, and are asked for again on a return', async () => {
  const { backend, user } = await renderApp({
    as: 'corbelOnly',
    screen: 'IndexDashboard',
    standIns: { pushPermission: 'granted' },
    prepare: ({ fail }) => REQUESTS.forEach((name) => fail(name, 'dropped', { times: 1 })),
  });
  const card = within(await screen.findByTestId('disbursementsChart'));
  await card.findByText('Error fetching data');
  await waitFor(() => expect(card.getAllByText('$-')).toHaveLength(3));

  async function leaveAndReturn() {
    await user.press(screen.getByRole('button', { name: 'Money at Work' }));
    await expectRoute('CorbelInvestmentHistory');
    await user.press(await screen.findByRole('button', { name: /back/i }));
    await expectRoute('IndexDashboard');
  }

  await leaveAndReturn();
  await waitFor(() => expect(card.getByTestId('Total Disbursed')).toHaveTextContent(/\$[1-9]/));
  await waitFor(() => expect(card.queryByText('Error fetching data')).toBeNull());

  await leaveAndReturn();
  expect(REQUESTS.map((name) => backend.requestsTo(name).length)).toEqual([2, 2]);
});
