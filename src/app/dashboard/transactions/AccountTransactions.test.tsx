import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import type { Backend } from '../../../../local-backend/createBackend.ts';
import { fundedAccount } from '../../../../local-backend/seeds/builders.ts';
import type { LoggedRequest } from '../../../../local-backend/server/controls.ts';
import { credit } from '../../../../local-backend/world/ledger.ts';

const isPage = ({ operationName, variables }: LoggedRequest) =>
  operationName === 'getTransactionHistory' && variables.results === 50;
const list = () => screen.getByTestId('transactionList');
const expectRowCount = (count: number) =>
  waitFor(() => expect(list().props.data).toHaveLength(count));
const reachEnd = () => fireEvent(list(), 'endReached');

/** A second account, which brings the investor's transactions to 120. */
function addBusyAccount(backend: Backend) {
  const account = fundedAccount(backend.investor('funded'), 'INVESTOR_AUTO');
  for (let cents = 1; cents <= 118; cents += 1) {
    credit(account, { kind: 'reward', cents, description: 'Bonus' });
  }
}

async function openTransactions() {
  const app = await renderApp({
    as: 'funded',
    screen: 'AccountTransactions',
    prepare: addBusyAccount,
  });
  await expectRowCount(50);
  return app;
}

test('pages follow one another until one is empty, and a failed one waits for a scroll', async () => {
  const { backend } = await openTransactions();

  backend.fail(isPage, 'nullPayload', { times: 1 });
  await reachEnd();
  await within(list()).findByText(/there was an error/);
  await reachEnd();
  expect(within(list()).queryByRole('progressbar')).toBeNull();
  expect(backend.requests.filter(isPage)).toHaveLength(2);

  await fireEvent(list(), 'scrollBeginDrag');
  await expectRowCount(100);
  await reachEnd();
  await expectRowCount(120);
  await reachEnd();
  await waitFor(() => expect(within(list()).queryByRole('progressbar')).toBeNull());
  await reachEnd();

  expect(within(list()).queryByRole('progressbar')).toBeNull();
  expect(backend.requests.filter(isPage)).toHaveLength(5);
});

test("a page in flight never lands in another account's list", async () => {
  const { backend, user } = await openTransactions();
  const release = backend.hold((request) => isPage(request) && request.variables.after !== null);
  await reachEnd();

  await user.press(await screen.findByRole('button', { name: 'Account, All Accounts' }));
  await user.press(await screen.findByTestId('account0'));
  await expectRowCount(1);
  await act(async () => release());
  await reachEnd();

  expect(within(list()).queryByRole('progressbar')).toBeNull();
  expect(list().props.data).toHaveLength(1);
  expect(backend.requests.filter(isPage)).toHaveLength(3);
});
