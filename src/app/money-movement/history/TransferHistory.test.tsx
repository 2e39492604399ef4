import { screen, waitFor } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { pullToRefresh } from '@/testing/screenQueries';
import { deposit } from '../../../../local-backend/world/ledger.ts';

const rows = () => screen.queryAllByTestId('transferHistoryItem');

test('pages through the transfers, and keeps its rows and pager when a page fails', async () => {
  const { user, backend } = await renderApp({
    as: 'funded',
    screen: 'TransferHistory',
    prepare(prepared) {
      const [account] = prepared.investor('funded').accounts;
      if (!account) return;
      for (let count = 0; count < 24; count += 1) deposit(account, 1000, { settled: true });
      deposit(account, 4200).state = 'PENDING_FBO_DEBIT';
    },
  });
  const turn = async (name: string) => user.press(await screen.findByRole('button', { name }));

  await waitFor(() => expect(rows()).toHaveLength(25));
  expect(rows()[0]).toHaveTextContent(/^Pending Deposit\$42\.00/);

  async function failToTurn() {
    backend.fail('FundsTransferList', 'dropped', { times: 1 });
    await turn('Next page');
    await screen.findByText(/error getting your transfer history/);
    expect(await screen.findByText('1 of 2')).toBeOnTheScreen();
    expect(rows()).toHaveLength(25);
  }
  await failToTurn();
  await pullToRefresh();
  await waitFor(() => expect(backend.requestsTo('FundsTransferList')).toHaveLength(3));
  await failToTurn();

  await turn('Next page');
  await waitFor(() => expect(rows()).toHaveLength(1));
  expect(rows()[0]).toHaveTextContent(/^Deposit\$2,500\.00/);
});
