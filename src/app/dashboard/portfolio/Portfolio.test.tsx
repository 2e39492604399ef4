/*
 * Runs both portfolio screens against the local backend, whose requests can be made to fail, heal
 * or wait. The tests check that a failed load blanks every amount, even ones shown a moment
 * before, and that the figures on screen agree with each other while a reload is still pending.
 * Amounts are read through one shared helper that looks rows up by their label.
 */
import { screen, waitFor, within } from '@testing-library/react-native';
import { openScreen, renderApp } from '@/testing/renderApp';
import { findButton, pullToRefresh, swipe } from '@/testing/screenQueries';
import { invest } from '../../../../local-backend/world/ledger.ts';
import { found } from '../../../../local-backend/world/refuse.ts';
import { isOnOffer } from '../../../../local-backend/world/securities.ts';

const standIns = { pushPermission: 'granted' } as const;
/**
 * In the order in which the screen stacks them; the expected amounts are matched to these by
 * position.
 */
const ROWS = ['Money at Work', 'Available to Invest', 'Account Value'];

/**
 * Each row is found by its label, which doubles as its test ID, and its text is the label followed
 * directly by the amount. The check retries until all three rows agree at once.
 */
async function expectAmounts(name: string, amounts: string[]) {
  const page = within(await screen.findByTestId(name));
  await waitFor(() =>
    ROWS.forEach((label, index) =>
      expect(page.getByTestId(label)).toHaveTextContent(`${label}${amounts[index]}`),
    ),
  );
}

// The two screens take their amounts from different requests, so each case names the one to break.
test.each([
  ['LroPortfolio', 'funded', 'Accounts'],
  ['Portfolio', 'autoOnly', 'StartPageAccountSummary'],
] as const)('%s shows no figure that it could not load', async (name, as, request) => {
  const { backend } = await renderApp({ as });
  await screen.findByTestId('moneyOverTimeChart');
  backend.fail(request, 'dropped');
  await openScreen(name);
  await expectAmounts(name, ['$-', '$-', '$-']);

  // Asking for a first digit from 1 to 9 rules out both "$-" and "$0.00", so real figures must
  // have arrived before the second failure is tried.
  backend.heal();
  await pullToRefresh();
  await waitFor(() => expect(screen.getByTestId('Account Value')).toHaveTextContent(/\$[1-9]/));

  backend.fail(request, 'dropped');
  await pullToRefresh();
  await expectAmounts(name, ['$-', '$-', '$-']);
});

test('the count of active loans goes with the amounts when the accounts fail to reload', async () => {
  const { backend } = await renderApp({ as: 'seasoned', screen: 'LroPortfolio', standIns });
  await screen.findAllByText(/^Active Loans [1-9]/);

  backend.fail('Accounts', 'dropped');
  await pullToRefresh();
  await expectAmounts('LroPortfolio', ['$-', '$-', '$-']);
  expect(screen.queryAllByText(/^Active Loans \d/)).toEqual([]);
});

// Investing 1000 cents leaves $10.00 at work and $2,490.00 in cash. Until the accounts answer
// arrives, the screen must keep that old pair with its $2,500.00 total, and then move to $0.00 and
// $2,500.00 in one step.
test('a cancelled investment is never counted as cash too', async () => {
  const { backend, user } = await renderApp({
    as: 'funded',
    screen: 'LroPortfolio',
    standIns,
    prepare({ investor, world, holdProgress }) {
      holdProgress();
      const security = found(world.loans.find(isOnOffer), 'Loan');
      invest(found(investor('funded').accounts[0], 'Account'), { security, cents: 1000 });
    },
  });
  const page = within(await screen.findByTestId('LroPortfolio'));
  await user.press(await page.findByRole('button', { name: /\$10\.00/, expanded: false }));
  // Must come before the cancellation, so that the accounts reload it causes is the one held back.
  const release = backend.hold('Accounts');
  const row = within(await page.findByTestId('cancellableInvestment')).getByText('$10.00');
  await swipe(row, 'Cancel');
  await user.press(await findButton('Yes, Cancel'));
  // The history has already dropped the investment here, although the amounts still come from the
  // held record.
  await waitFor(() => expect(page.queryByTestId('investmentDay')).toBeNull());
  await expectAmounts('LroPortfolio', ['$10.00', '$2,490.00', '$2,500.00']);

  release();
  await expectAmounts('LroPortfolio', ['$0.00', '$2,500.00', '$2,500.00']);
  expect(backend.requestsTo('DailyInvestmentGroupCollection')[0]?.variables).toMatchObject({
    securitySubtypes: null,
  });
});

// This investor's money sits outside an automatic account, so the zeros are real answers and not
// failed loads.
test('someone without an automatic account has nothing in it', async () => {
  await renderApp({ as: 'funded', screen: 'Portfolio', standIns });
  await expectAmounts('Portfolio', ['$0.00', '$0.00', '$0.00']);
});
