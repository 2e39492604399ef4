import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { SELECTED_ACCOUNT_ID_KEY } from '@/app/frame/storage/storageKeys';
import { formatCents } from '@/app/ui/format/formatCents';
import { NavigationState } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { LOCAL_API_TOKEN, LOCAL_GRAPHQL_URL } from '@/platform/stand-ins/localBackend';
import { alterAnswers } from '@/testing/alterAnswers';
import { orderNamed } from '@/testing/orders';
import { expectRoute, openScreen, renderApp } from '@/testing/renderApp';
import { findButton, pullToRefresh } from '@/testing/screenQueries';
import type { Backend } from '../../../../local-backend/createBackend.ts';
import { fundedAccount } from '../../../../local-backend/seeds/builders.ts';
import { clearedCents, sum } from '../../../../local-backend/world/figures.ts';
import { invest, withdraw } from '../../../../local-backend/world/ledger.ts';
import { found } from '../../../../local-backend/world/refuse.ts';

afterEach(() => jest.restoreAllMocks());

const SUMMARY = 'MultiAccountInvestorActivitySummary';

const total = () => screen.getByTestId('totalPortfolioValue');
const expectTotal = (text: string) => waitFor(() => expect(total()).toHaveTextContent(text));
const fundedAccountOf = (backend: Backend) =>
  found(backend.investor('funded').accounts[0], 'Account');
const addSecondAccount = (backend: Backend) =>
  fundedAccount(backend.investor('funded'), 'INVESTOR', 70_000);

async function leaveAndComeBack() {
  await fireEvent.press(await findButton('Total Portfolio Value'));
  await screen.findByText(/invested across all active accounts/);
  await act(async () => standIns.navigation?.goBack());
  await expectRoute('Dashboard');
}

describe('the total', () => {
  test('never mixes one moment or one account with another', async () => {
    const { backend, user } = await renderApp({ as: 'funded', prepare: addSecondAccount });
    await expectTotal('$3,200.00');

    invest(fundedAccountOf(backend), { security: backend.world.corbel, cents: 100_000 });
    const releaseAllAccounts = backend.hold(
      ({ operationName, variables }) =>
        operationName === SUMMARY && String(variables.accountSecureIds).includes(','),
    );
    await leaveAndComeBack();
    await screen.findByText('$2,200.00');
    expect(total()).toHaveTextContent('$3,200.00');

    const release = backend.hold(SUMMARY);
    await user.press(await findButton('Account, All Accounts'));
    await user.press(await screen.findByTestId('account1'));
    await waitFor(() => expect(total()).toBeBusy());
    expect(screen.queryByTestId('moneyOverTimeChart')).toBeNull();

    release();
    await expectTotal('$700.00');
    await act(async () => releaseAllAccounts());
    expect(total()).toHaveTextContent('$700.00');
  });

  test('waits for fresh cash after a switch of account', async () => {
    const { backend, user } = await renderApp({ as: 'funded', prepare: addSecondAccount });
    await expectTotal('$3,200.00');

    invest(fundedAccountOf(backend), { security: backend.world.corbel, cents: 100_000 });
    const release = backend.hold('Accounts');
    await user.press(await findButton('Account, All Accounts'));
    await user.press(await screen.findByTestId('account0'));
    await screen.findByTestId('moneyOverTimeChart');
    expect(total()).toBeBusy();

    release();
    await expectTotal('$2,500.00');
  });

  test('drops a round that is still under way when the user leaves', async () => {
    const { backend, user } = await renderApp({ as: 'funded', prepare: addSecondAccount });
    await expectTotal('$3,200.00');
    const releaseOldCash = backend.hold('Accounts');
    await user.press(await findButton('Account, All Accounts'));
    await user.press(await screen.findByTestId('account0'));
    await screen.findByTestId('moneyOverTimeChart');

    await openScreen('ChooseAmount', { availableBalanceCents: 250_000 });
    const hiddenTotal = screen.getByTestId('totalPortfolioValue', { includeHiddenElements: true });
    expect(hiddenTotal).not.toHaveTextContent(/\$/);
    withdraw(fundedAccountOf(backend), 50_000);
    await act(async () => releaseOldCash());
    const release = backend.hold(SUMMARY);
    await act(async () => standIns.navigation?.goBack());
    await screen.findByText('$2,000.00');
    expect(total()).toBeBusy();

    release();
    await expectTotal('$2,000.00');
  });

  test('is read again for whoever comes back after five minutes, and no sooner', async () => {
    const { backend } = await renderApp({ as: 'funded' });
    await expectTotal('$2,500.00');
    withdraw(fundedAccountOf(backend), 50_000);
    const reads = backend.requestsTo('Accounts').length;
    await act(async () => standIns.emit('appState', 'active'));
    expect(backend.requestsTo('Accounts')).toHaveLength(reads);

    const later = Date.now() + 5 * 60_000;
    jest.spyOn(Date, 'now').mockReturnValue(later);
    await act(async () => standIns.emit('appState', 'active'));
    await expectTotal('$2,000.00');
  });

  test.each(['Accounts', SUMMARY])('is unknown after a refresh whose %s fails', async (name) => {
    const { backend } = await renderApp({ as: 'funded' });
    await expectTotal('$2,500.00');
    // One for the chart and two for the total.
    await waitFor(() => expect(backend.requestsTo(SUMMARY)).toHaveLength(3));

    backend.fail(name, 'dropped');
    await pullToRefresh();
    await expectTotal('$-');

    backend.heal();
    await pullToRefresh();
    await expectTotal('$2,500.00');
  });

  test('covers all accounts when the stored choice names none', async () => {
    const stored = { [SELECTED_ACCOUNT_ID_KEY]: 'investor_gone' };
    await renderApp({ as: 'funded', prepare: addSecondAccount, stored });

    await expectTotal('$3,200.00');
    await findButton('Account, All Accounts');
  });

  test('shows no figure and no spinner after a failure, until a refresh succeeds', async () => {
    const { backend, user } = await renderApp({
      as: 'funded',
      prepare(backend) {
        backend.fail(SUMMARY, 'dropped');
        backend.fail('getTransactionHistory', 'dropped');
      },
    });
    await expectTotal('$-');
    await within(screen.getByTestId('recentTransactions')).findByText(/there was an error/);
    await findButton('Refresh');
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
    expect(screen.queryByText('No transactions')).toBeNull();

    backend.heal();
    await user.press(await findButton('Refresh'));
    await screen.findByTestId('moneyOverTimeChart');
    await leaveAndComeBack();
    await expectTotal('$2,500.00');
    await screen.findByText(/Transfer from Tidewater/);
  });
});

describe('investing', () => {
  test('"Invest now" keeps the account whose balance it shows', async () => {
    const { user } = await renderApp({ as: 'funded', prepare: addSecondAccount });
    await user.press(await findButton('Account, All Accounts'));
    await user.press(await screen.findByTestId('account1'));

    await user.press(await findButton(/You have \$700 available/));

    await expectRoute('ChooseAmount');
    expect(JSON.stringify(standIns.navigation?.rootState())).toContain('Cents":70000');
    await act(async () => standIns.navigation?.goBack());
    await expectTotal('$700.00');
  });

  test('less than $10 brings a notice in place of the wizard', async () => {
    const { user } = await renderApp({
      as: 'funded',
      prepare: (backend) => withdraw(fundedAccountOf(backend), 249_001, { settled: true }),
    });

    await user.press(await findButton('Invest'));
    await user.press(await screen.findByText(/Minimum investing amount is \$10/));

    await waitFor(() => expect(screen.queryByText(/Minimum investing amount/)).toBeNull());
    await expectRoute('Dashboard');
  });
});

describe('prompts', () => {
  test('the address is asked for only when it turns incomplete', async () => {
    const { backend, user } = await renderApp({
      as: 'funded',
      prepare: (backend) => (backend.investor('funded').address.state = null),
    });
    const { address } = backend.investor('funded');
    await expectTotal('$2,500.00');
    expect(screen.queryByText('Address Required')).toBeNull();

    address.state = 'VA';
    withdraw(fundedAccountOf(backend), 50_000);
    await leaveAndComeBack();
    await expectTotal('$2,000.00');
    address.zipcode = '00000';
    await leaveAndComeBack();

    await user.press(await findButton('Update Address'));
    await expectRoute('ProfileInformation');
  });

  test.each([
    ['autoOnly', 'deploy', 1],
    ['autoOnly', 'adhoc', 0],
    ['funded', 'deploy', 0],
  ] as const)('%s in a %s build is asked for a review %d times', async (as, ENV, times) => {
    const settings = {
      ENV,
      API_HOST_PRODUCTION: LOCAL_GRAPHQL_URL,
      API_TOKEN_PRODUCTION: LOCAL_API_TOKEN,
    };
    const { backend } = await renderApp({ as, standIns: { settings } });
    await screen.findByTestId('moneyOverTimeChart');
    await leaveAndComeBack();

    await waitFor(() => expect(standIns.callsTo('storeReview.request')).toHaveLength(times));
    expect(backend.requestsTo('InvestorRepayment')).toHaveLength(1);
    expect(standIns.callsTo('push.clearNotifications')).toHaveLength(1);
  });
});

test('a step in a state that the app does not know is still to do', async () => {
  await renderApp({ as: 'funded' });
  await expectTotal('$2,500.00');
  alterAnswers<{ onboardingNextSteps: { addedFunds: string } }>('OnboardingNextSteps', (data) => {
    data.onboardingNextSteps.addedFunds = 'ON_HOLD';
  });
  await pullToRefresh();

  await findButton(/Add Funds.*Fund your account/);
});

test.each(['a withdrawal', 'an investment paid from cash'])(
  '%s is off the balance as soon as the dashboard shows',
  async (name) => {
    const order = orderNamed(name);
    const { backend, user } = await order.open({
      as: order.as,
      standIns: { pushPermission: 'granted' },
    });
    await user.press(await findButton(order.button));
    const close = await findButton('Close');
    // The dashboard's own request comes too late.
    backend.hold('Accounts');
    await user.press(close);

    await expectRoute('Dashboard');
    screen.getByText(formatCents(sum(backend.investor(order.as).accounts, clearedCents)));
  },
);

test('"Add Funds" opens a one-time transfer, whichever form was opened last', async () => {
  const stored = { navigationStateKey: NavigationState.RecurringTransferFlow };
  const { user } = await renderApp({ as: 'newcomer', stored });

  await user.press(await findButton(/Add Funds.*Fund your account/));
  await expectRoute('TransferFunds');
});

test('a failed start of a verification leaves the checklist ready for another try', async () => {
  const { backend, user } = await renderApp({ as: 'newcomer' });
  backend.investor('newcomer').emailVerified = false;
  backend.fail('InitiateEmailVerification', 'nullPayload', { times: 1 });
  await leaveAndComeBack();

  await user.press(await findButton(/Verify Email.*6 digit code/));
  await screen.findByText(/It appears there was an error/);
  await user.press(await findButton(/Verify Email/));

  await expectRoute('ContactInformationVerification');
  expect(backend.requestsTo('InitiateEmailVerification')).toHaveLength(2);
});
