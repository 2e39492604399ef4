import { screen, waitFor } from '@testing-library/react-native';
import { AnalyticsEvent, Navigation, strings } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { allowLogs } from '@/testing/allowLogs';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton } from '@/testing/screenQueries';

const PURCHASE = 'SchedulePredefinedInvestmentStrategy';

// A development build passes its events to the flag service only.
const sentEvents = () => standIns.callsTo('featureFlags.track').map(([name]) => name);

const openWizard = (availableBalanceCents: number, options?: Parameters<typeof renderApp>[0]) =>
  renderApp({
    as: 'funded',
    screen: Navigation.ChooseAmount,
    params: { availableBalanceCents },
    ...options,
  });

async function openReviewAndConsent(options?: Parameters<typeof renderApp>[0]) {
  const app = await openWizard(50_000, options);
  await app.user.press(await findButton('Continue'));
  await app.user.press(await findButton('Select Dynamic'));
  for (const box of await screen.findAllByRole('checkbox')) await app.user.press(box);
  return app;
}

test('a balance under $10 opens without a complaint, but cannot go on', async () => {
  const { user } = await openWizard(500);
  expect(await screen.findByText(strings.INVESTMENT.INCREMENT_HINT)).toBeOnTheScreen();

  await user.press(await findButton('Continue'));

  expect(await screen.findByText(strings.INVESTMENT.ZERO_ERROR)).toBeOnTheScreen();
  await expectRoute(Navigation.ChooseAmount);
});

test('a user with a placeholder zip code is led to their address', async () => {
  const { user } = await openWizard(50_000, {
    prepare: (backend) => (backend.investor('funded').address.zipcode = '00000'),
  });

  await user.press(await findButton('Update Address'));

  await expectRoute(Navigation.ProfileInformation);
});

test('strategies that failed to load show no figures, and cannot be chosen', async () => {
  const { user } = await openWizard(50_000, {
    prepare: (backend) => backend.fail('PredefinedInvestmentStrategy', 'dropped'),
  });

  await user.press(await findButton('Continue'));

  expect(await screen.findByTestId('notification')).toBeOnTheScreen();
  expect(screen.getByTestId('horizontalScrollView')).not.toHaveTextContent(/\d/);
  expect(await findButton('Select Moderate')).toBeDisabled();
});

test('a failed purchase can be sent again, and looking at a loan meanwhile does not buy twice', async () => {
  allowLogs('Event name is too long for Firebase');
  const { backend, user } = await openReviewAndConsent();
  backend.fail(PURCHASE, 'nullPayload', { times: 1 });
  await user.press(await findButton('Invest'));
  await user.press(await findButton('Dismiss message'));

  const answer = backend.hold(PURCHASE);
  await user.press(await findButton('Invest'));
  await user.press(await findButton(/Grade: C/));
  const [loan] = screen.getAllByRole('button', { name: /Investing/ });
  if (loan) await user.press(loan);
  await expectRoute(Navigation.PropertyDetails);
  await openScreen(Navigation.ReviewAndPurchaseInvestments);
  await pressBackKey();
  await user.press(await findButton('Invest'));
  answer();

  await expectRoute(Navigation.InvestingComplete);
  expect(backend.requestsTo(PURCHASE)).toHaveLength(2);
  expect(sentEvents().filter((name) => /^select|nvestment$/.test(String(name)))).toEqual([
    AnalyticsEvent.SelectDynamic,
    AnalyticsEvent.Investment,
    AnalyticsEvent.FirstInvestment,
  ]);
});

test('an investor who has yet to add money is led to their bank, and buys nothing', async () => {
  allowLogs('Event name is too long for Firebase');
  const { backend, user } = await openReviewAndConsent({
    prepare(backend) {
      const investor = backend.investor('funded');
      investor.transfers = [];
      for (const account of investor.accounts) {
        account.ledger = [];
        account.bankTrustline.bankAccount = null;
      }
    },
  });

  await user.press(await screen.findByTestId('investButton'));

  await expectRoute(Navigation.LinkBankAccount);
  expect(backend.requestsTo(PURCHASE)).toEqual([]);
});

test('money that came by no transfer can be invested', async () => {
  allowLogs('Event name is too long for Firebase');
  const { backend, user } = await openReviewAndConsent({
    prepare: ({ investor }) => void (investor('funded').transfers = []),
  });

  await user.press(await findButton('Invest'));

  await expectRoute(Navigation.InvestingComplete);
  expect(backend.requestsTo(PURCHASE)).toHaveLength(1);
});

test('Done finishes once, and does not move a user who has gone elsewhere', async () => {
  const { user } = await renderApp({
    as: 'funded',
    screen: Navigation.InvestingComplete,
    params: { investingAmountCents: 250_000 },
  });
  await user.press(await findButton('Done'));
  await user.press(await findButton('Done'));
  await pressBackKey();
  await openScreen(Navigation.CorbelProductDetails);

  await waitFor(() => expect(sentEvents()).toContain(AnalyticsEvent.InvestmentFinished), {
    timeout: 10_000,
  });

  await expectRoute(Navigation.CorbelProductDetails);
  expect(sentEvents().filter((name) => name === AnalyticsEvent.InvestmentFinished)).toHaveLength(1);
});
