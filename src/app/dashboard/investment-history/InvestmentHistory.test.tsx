import { screen, waitFor, within } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { findButton, swipe } from '@/testing/screenQueries';
import type { Backend } from '../../../../local-backend/createBackend.ts';
import { daysAgo } from '../../../../local-backend/world/calendar.ts';
import { invest } from '../../../../local-backend/world/ledger.ts';
import { found } from '../../../../local-backend/world/refuse.ts';
import { isOnOffer } from '../../../../local-backend/world/securities.ts';

const LIST = 'DailyInvestmentGroupCollection';
const standIns = { pushPermission: 'granted' } as const;

const investmentsOf = (backend: Backend) =>
  found(backend.investor('funded').accounts[0], 'Account').investments;

function buyOneLoanTwice(backend: Backend) {
  const account = found(backend.investor('funded').accounts[0], 'Account');
  const security = found(backend.world.loans.find(isOnOffer), 'Loan');
  backend.holdProgress();
  for (const cents of [1000, 2000]) invest(account, { security, cents });
}

async function openToday() {
  const app = await renderApp({
    as: 'funded',
    screen: 'LroInvestmentHistory',
    standIns,
    prepare: buyOneLoanTwice,
  });
  await app.user.press(await screen.findByRole('button', { name: /\$30\.00/, expanded: false }));
  const press = async (name: string) => app.user.press(await screen.findByRole('button', { name }));
  return { ...app, press };
}

async function askToCancel(amount: string) {
  const row = await screen.findByRole('button', { name: new RegExp(`\\${amount}`) });
  await swipe(row, 'Cancel');
}

test('cancels the purchase that was confirmed, once, and shows no old list when the reload fails', async () => {
  const { backend, press } = await openToday();
  await askToCancel('$10.00');
  await press('No, Keep');

  backend.fail(LIST, 'dropped');
  await askToCancel('$20.00');
  await press('Yes, Cancel');

  await screen.findByText('Investment cancelled');
  expect(investmentsOf(backend).map((each) => each.purchaseAmountCents)).toEqual([1000]);
  expect(backend.requestsTo('CancelInvestment')).toHaveLength(1);
  await findButton('Refresh');
  expect(screen.queryByTestId('investmentDay')).toBeNull();

  backend.heal();
  await press('Refresh');
  await screen.findByRole('button', { name: /\$10\.00/, expanded: false });
});

test("cancelling the last page's only purchase turns back a page", async () => {
  const { backend, user } = await renderApp({
    as: 'funded',
    screen: 'CorbelInvestmentHistory',
    standIns,
    prepare({ investor, world, holdProgress }) {
      holdProgress();
      const account = found(investor('funded').accounts[0], 'Account');
      for (let day = 0; day <= 10; day += 1) {
        invest(account, { security: world.corbel, cents: 1000 }, { at: daysAgo(day) });
      }
    },
  });
  await user.press(await findButton(/next/i));
  await waitFor(() => expect(screen.getAllByTestId('investmentDay')).toHaveLength(1));
  await user.press(screen.getByRole('button', { name: /\$10\.00/, expanded: false }));
  const row = await findButton(/Corbel Investment/);
  await swipe(row, 'Cancel');
  await user.press(await findButton('Yes, Cancel'));

  await waitFor(() => expect(screen.getAllByTestId('investmentDay')).toHaveLength(10));
  expect(investmentsOf(backend)).toHaveLength(10);
});

test('a cancellation whose answer is lost is told of as uncertain, and its row is no longer on offer', async () => {
  const { backend, press } = await openToday();
  backend.fail('CancelInvestment', 'answerLost');
  await askToCancel('$20.00');
  await press('Yes, Cancel');

  await screen.findByText('Please Check First');
  expect(screen.queryByText('Investment cancelled')).toBeNull();
  await waitFor(() => expect(screen.queryByText('$20.00')).toBeNull());
  await screen.findAllByText('$10.00');
});

test('a refusal shows at once, although the last cancellation is still being told of', async () => {
  const { backend, press } = await openToday();
  backend.hold(LIST);
  await askToCancel('$10.00');
  await press('Yes, Cancel');
  await screen.findByText('Investment cancelled');

  backend.fail('CancelInvestment', { payloadError: { detail: 'Too late' } });
  await askToCancel('$20.00');
  await press('Yes, Cancel');
  // The earlier notice would last for seven seconds.
  await screen.findByText('Error. Try again', {}, { timeout: 5000 });
});

test('a failed load says so and has no pager; a failed later page keeps the way back', async () => {
  const { backend, user } = await renderApp({
    as: 'corbelOnly',
    screen: 'CorbelInvestmentHistory',
    standIns,
    prepare: ({ fail }) => fail(LIST, 'nullPayload', { times: 1 }),
  });
  const page = within(await screen.findByTestId('CorbelInvestmentHistory'));
  await page.findByText('Error fetching data');
  expect(page.queryByText(/No investments found/)).toBeNull();
  expect(page.queryByRole('button', { name: /page/i })).toBeNull();

  await user.press(page.getByRole('button', { name: 'Refresh' }));
  await waitFor(() => expect(page.getAllByTestId('investmentDay')).toHaveLength(10));

  backend.fail(LIST, 'dropped', { times: 1 });
  await user.press(page.getByRole('button', { name: /next/i }));
  await page.findByText('Error fetching data');
  await user.press(page.getByRole('button', { name: /previous/i }));
  await waitFor(() => expect(page.getAllByTestId('investmentDay')).toHaveLength(10));
});
