import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { allCategories } from '@/app/frame/push/pushSubscription';
import { hasExpired } from '@/app/frame/session/tokens';
import { STORED_PRODUCT_INVESTMENT_KEY } from '@/app/frame/storage/storageKeys';
import { Navigation } from '@/app/vocabulary';
import { push } from '@/platform/push';
import { secureStore } from '@/platform/secure-store';
import { standIns } from '@/platform/stand-ins/handle';
import { allowLogs } from '@/testing/allowLogs';
import { logIn } from '@/testing/logIn';
import { findButton, orderNamed } from '@/testing/orders';
import { expectRoute, renderApp, swipeBack } from '@/testing/renderApp';
import { DEMO_CODE } from '../../../local-backend/seeds/investors.ts';

const LINK = 'https://example.com/recent-investments?acc=INVESTOR_AUTO';
const LINKED_PAGE = Navigation.AutoInvestorAccountRunHistory;
const A_YEAR_MS = 365 * 24 * 3_600_000;

const currentRoute = () => standIns.navigation?.currentRoute();
const tapPush = () => act(async () => standIns.emit('pushTap', LINK));

beforeEach(() => allowLogs('set deep link', 'tooltip link error'));
afterEach(() => jest.restoreAllMocks());

describe('a gate', () => {
  beforeEach(() => jest.spyOn(push, 'canRequestPermission'));
  const settingsPageIsDue = () =>
    waitFor(() => expect(push.canRequestPermission).toHaveBeenCalled());

  test.each([
    ['kycInformationRequired', Navigation.VerifyInfo],
    ['kycDocumentationRequired', Navigation.AdditionalInfo],
    ['onboarding', Navigation.OnboardingIndividualOrBusiness],
    ['unverifiedContact', Navigation.ContactInformationVerification],
  ] as const)('holds %s against a link and the automatic settings page', async (as, gate) => {
    await renderApp({
      as,
      standIns: { settings: { ENV: 'local' }, pushPermission: 'denied' },
      prepare({ investor }) {
        investor(as).pushConfiguration = { id: '1', ...allCategories(true) };
      },
    });
    await settingsPageIsDue();
    await expectRoute(gate);

    await tapPush();
    expect(currentRoute()).toBe(gate);
    expect(screen.queryByRole('dialog')).toBeNull();
  });

  test('once passed lets the link and the settings page through, one at a time', async () => {
    const { backend } = await renderApp({
      as: 'seasoned',
      standIns: { settings: { ENV: 'local' }, pushPermission: 'denied', initialLink: LINK },
      prepare: ({ investor }) =>
        Object.assign(investor('seasoned'), { emailVerified: false, smsVerified: false }),
    });
    await screen.findByLabelText('Verification code');
    await settingsPageIsDue();

    backend.investor('seasoned').emailVerified = true;
    await act(async () => standIns.emit('appState', 'active'));
    await expectRoute(LINKED_PAGE);
    await swipeBack();
    await expectRoute(Navigation.SystemSettings);
    await swipeBack();
    await expectRoute(Navigation.Dashboard);
  });
});

test.each([
  ['a deposit', Navigation.FundsTransferSuccess],
  ['an investment paid by the bank', Navigation.InvestmentSuccess],
])('a link that comes during %s waits until its receipt is closed', async (name, receipt) => {
  const order = orderNamed(name);
  const { backend, user } = await order.open({
    as: order.as,
    standIns: { pushPermission: 'granted' },
  });
  const answer = backend.hold(order.operation);
  await user.press(await findButton(order.button));
  await waitFor(() => expect(backend.requestsTo(order.operation)).toHaveLength(1));

  await tapPush();
  await act(async () => answer());
  await expectRoute(receipt);

  await user.press(await findButton('Close'));
  await expectRoute(LINKED_PAGE);
});

test('a link that comes while a bank is being linked waits for the outcome', async () => {
  const { backend, user } = await renderApp({
    as: 'bankToShare',
    screen: Navigation.LinkBankAccount,
    standIns: { pushPermission: 'granted' },
  });
  const operation = 'ConnectBankAccountToUserAccount';
  const answer = backend.hold(operation);
  await user.press(await findButton(/existing Auto Investor Account bank account/));
  await waitFor(() => expect(backend.requestsTo(operation)).toHaveLength(1));

  await tapPush();
  await act(async () => answer());
  await expectRoute(Navigation.LinkBankSuccess);

  await swipeBack();
  await expectRoute(LINKED_PAGE);
});

test.each([
  ['dialog', Navigation.ManageBankAccounts, /Remove Bank Account/, 'Yes, Remove'],
  ['sheet', Navigation.TransferPushNotificationPrompt, 'No, Thank You', 'Go to Dashboard'],
])('a link takes an open %s away with its screen', async (_, name, opener, button) => {
  const { user } = await renderApp({
    as: 'bankToShare',
    screen: name,
    standIns: { pushPermission: 'granted' },
    stored: { [STORED_PRODUCT_INVESTMENT_KEY]: { amountCents: 10_000 } },
  });
  await user.press(await findButton(opener));
  await findButton(button);

  await tapPush();
  await expectRoute(LINKED_PAGE);
  expect(screen.queryByText(button)).toBeNull();
});

test('a link that wakes the app on an expired session is followed after the log-in', async () => {
  const { user } = await renderApp({ as: 'funded', standIns: { pushPermission: 'granted' } });
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + A_YEAR_MS);
  await tapPush();
  await expectRoute(Navigation.LogIn);

  await waitFor(async () =>
    expect(hasExpired((await secureStore.get('consumerJwtKey')) ?? '')).toBe(false),
  );
  await logIn(user, 'funded');
  await expectRoute(LINKED_PAGE);
});

test('a link that comes during the log-in by code leaves it, and is followed afterwards', async () => {
  const { backend, user } = await renderApp();
  await user.press(await findButton('Log In to Your Account'));
  await logIn(user, 'mfa');
  backend.fail('VerifyMfaAttempt', 'dropped', { times: 1 });
  await fireEvent.changeText(await screen.findByLabelText('Verification code'), DEMO_CODE);
  const tryAgain = await findButton('Try Again');

  await tapPush();
  await user.press(tryAgain);
  await user.press(await findButton('Confirm'));
  await expectRoute(LINKED_PAGE);
});

test('a link that starts the app on an expired session is followed after the log-in', async () => {
  allowLogs('error fetching push notification configuration');
  const app = await renderApp({ as: 'funded', standIns: { pushPermission: 'granted' } });
  await secureStore.set('userJwtKey', `Bearer ${app.backend.tokensFor('funded', -60).userJwt}`);
  standIns.set({ initialLink: LINK });
  await app.restart({ signedOut: true });

  await expectRoute(Navigation.LogIn);
  await logIn(app.user, 'funded');
  await expectRoute(LINKED_PAGE);
});

test.each([
  ['https://example.com/terms', 1],
  ['tel:+19005550100', 0],
])("a tooltip's link to %s is opened %i times", async (link, times) => {
  const params = { items: [{ link, linkText: 'Terms apply' }] };
  const { user } = await renderApp({ as: 'newcomer', screen: Navigation.TooltipModal, params });

  await user.press(await screen.findByText('Terms apply'));
  expect(standIns.callsTo('links.open')).toHaveLength(times);
});
