import { act, screen, waitFor } from '@testing-library/react-native';
import { allCategories } from '@/app/frame/push/pushSubscription';
import { SIGN_UP_FORM_KEY } from '@/app/frame/storage/storageKeys';
import { keyValueStore } from '@/platform/key-value-store';
import { standIns } from '@/platform/stand-ins/handle';
import type { StandInState } from '@/platform/stand-ins/types';
import { allowLogs } from '@/testing/allowLogs';
import { alterAnswers } from '@/testing/alterAnswers';
import { expectRoute, pressBackKey } from '@/testing/renderApp';
import { renderOnboardingStep } from '@/testing/renderOnboardingStep';
import { findButton, untilLoaded } from '@/testing/screenQueries';
import { linkBank } from '../../../../local-backend/world/accounts.ts';

const ORDER = 'CreateTransferLinkedInvestment';

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

type App = Awaited<ReturnType<typeof renderOnboardingStep>>;

const completions = () =>
  standIns.callsTo('featureFlags.track').filter(([name]) => name === 'onboardingComplete');

async function openConfirmation(state?: Partial<StandInState>) {
  const app = await renderOnboardingStep('OnboardingInvestmentAmount', {
    prepare({ investor }) {
      const user = investor('onboarding');
      user.accounts.forEach((account) => linkBank(account));
      user.pushConfiguration = { id: '1', ...allCategories(true) };
    },
    stored: { [SIGN_UP_FORM_KEY]: { amountCents: 50_000 } },
    standIns: state,
  });
  await untilLoaded();
  await app.user.press(screen.getByRole('button', { name: 'Continue' }));
  return { ...app, invest: await screen.findByRole('button', { name: 'Invest' }) };
}

test('a failed order can be tried again, and only its success completes onboarding', async () => {
  const { backend, user, invest } = await openConfirmation();

  backend.fail(ORDER, 'nullPayload', { times: 1 });
  await user.press(invest);
  expect(await screen.findByText(/It appears there was an error/)).toBeOnTheScreen();
  expect(completions()).toEqual([]);

  await user.press(invest);
  await wait(10_000);
  await expectRoute('TransferPushNotificationPrompt');
  expect(backend.investor('onboarding').transfers).toMatchObject([{ amountCents: 50_000 }]);
  expect(completions()).toHaveLength(1);
  expect(await keyValueStore.get(SIGN_UP_FORM_KEY)).toBeNull();
});

test('an order answered without a transaction number is not placed again, and waits for no event', async () => {
  const { backend, user, invest } = await openConfirmation();
  alterAnswers<{ createTransferLinkedInvestment: { fundsTransfer: object } }>(ORDER, (data) =>
    Object.assign(data.createTransferLinkedInvestment.fundsTransfer, { transactionNumber: null }),
  );
  backend.hold('RecordAffiliateEvent');

  await user.press(invest);
  await waitFor(() => expect(completions()).toHaveLength(1));
  await user.press(invest);
  await pressBackKey();

  await expectRoute('TransferPushNotificationPrompt');
  expect(backend.requestsTo(ORDER)).toHaveLength(1);
  // The dashboard comes next, and shows the balances.
  const sent = backend.requests.map(({ operationName }) => operationName);
  expect(sent.lastIndexOf('Accounts')).toBeGreaterThan(sent.indexOf(ORDER));
});

test.each([
  ['No, Thank You', 'Go to Dashboard'],
  ['Yes, Notify Me', 'Close'],
])(
  'neither a link nor the settings page that has waited follows "%s" and "%s"',
  async (...buttons) => {
    allowLogs('set deep link');
    const { user, invest } = await openConfirmation({
      settings: { ENV: 'local' },
      pushPermission: 'denied',
      initialLink: 'https://example.com/add-investor-bank-account',
    });

    await user.press(invest);
    for (const name of buttons) await user.press(await screen.findByRole('button', { name }));
    await expectRoute('Dashboard');
  },
);

test('whoever has finished onboarding elsewhere orders nothing here, and sees no summary', async () => {
  const { backend, user, invest } = await openConfirmation();
  backend.investor('onboarding').isOnboarding = false;
  await user.press(invest);
  await user.press(await findButton('No, Thank You'));
  await expectRoute('Dashboard');
  await wait(2000);

  expect(screen.queryByText(/You will be fully invested/)).toBeNull();
  expect(backend.requestsTo(ORDER)).toEqual([]);
  expect(completions()).toEqual([]);
});

describe('after a lost answer', () => {
  const dismissFailure = async (user: App['user']) =>
    user.press(await findButton('Dismiss message'));

  async function investAnotherAmount(user: App['user']) {
    await dismissFailure(user);
    await pressBackKey();
    await expectRoute('OnboardingInvestmentAmount');
    await user.press(await screen.findByRole('radio', { name: '$2,500' }));
    await user.press(await findButton('Continue'));
    await user.press(await findButton('Invest'));
    await wait(10_000);
  }

  test('a press orders again only when the accounts deny the order', async () => {
    const { backend, user, invest } = await openConfirmation();
    backend.fail(ORDER, 'answerLost', { times: 1 });
    const isLost = () => backend.requestsTo(ORDER).length > 0;
    backend.fail(({ operationName }) => operationName === 'Accounts' && isLost(), 'dropped');
    await user.press(invest);
    await dismissFailure(user);
    await user.press(invest);
    await wait(10_000);
    await dismissFailure(user);
    expect(screen.queryByText('Network request failed')).toBeNull();

    backend.heal();
    await user.press(invest);
    await expectRoute('TransferPushNotificationPrompt');
    expect(backend.investor('onboarding').transfers).toHaveLength(1);
    expect(completions()).toHaveLength(1);
  });

  test('an order that is carried out late is not placed again, and is summed up as it was sent', async () => {
    const { backend, user, invest } = await openConfirmation();
    backend.fail(ORDER, { carriedOutAfterMs: 5000 }, { times: 1 });
    await user.press(invest);
    await investAnotherAmount(user);

    await expectRoute('TransferPushNotificationPrompt');
    expect(backend.investor('onboarding').transfers).toMatchObject([{ amountCents: 50_000 }]);
    expect(completions()).toHaveLength(1);
    await user.press(await findButton('No, Thank You'));
    expect(await screen.findByText('+$500.00')).toBeOnTheScreen();
  });

  test('an order that is carried out after a minute is found before another is prepared', async () => {
    const { backend, user, invest } = await openConfirmation();
    backend.fail(ORDER, { carriedOutAfterMs: 57_500 }, { times: 1 });
    await user.press(invest);
    await dismissFailure(user);
    await pressBackKey();
    // The last look is taken before the order is there.
    await wait(57_000);
    await wait(4000);
    await user.press(await findButton('Continue'));

    await expectRoute('TransferPushNotificationPrompt');
  });

  test('nobody is sent away as sold out while their order may still go through', async () => {
    const { backend, user, invest } = await openConfirmation();
    const { corbel } = backend.world;
    corbel.soldCents = corbel.amountMaxInvestmentCents;
    backend.fail(ORDER, 'dropped', { times: 1 });
    await user.press(invest);
    await dismissFailure(user);
    await pressBackKey();
    await wait(30_000);
    await user.press(await findButton('Continue'));
    await dismissFailure(user);
    await expectRoute('OnboardingInvestmentAmount');

    await wait(30_000);
    await user.press(await findButton('Continue'));
    await expectRoute('Dashboard');
  });

  test('a second lost order is waited for too, and no summary names either', async () => {
    const { backend, user, invest } = await openConfirmation();
    backend.fail(ORDER, { carriedOutAfterMs: 5000 }, { times: 1 });
    backend.fail(ORDER, 'dropped', { times: 1 });
    await user.press(invest);
    await investAnotherAmount(user);
    await dismissFailure(user);
    await user.press(await findButton('Invest'));
    await wait(10_000);

    await expectRoute('TransferPushNotificationPrompt');
    expect(backend.investor('onboarding').transfers).toMatchObject([{ amountCents: 250_000 }]);
    await user.press(await findButton('No, Thank You'));
    await expectRoute('Dashboard');
    await wait(2000);
    expect(screen.queryByText(/You will be fully invested/)).toBeNull();
  });
});
