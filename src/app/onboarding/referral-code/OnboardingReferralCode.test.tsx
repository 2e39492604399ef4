import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { expectRoute } from '@/testing/renderApp';
import { renderOnboardingStep } from '@/testing/renderOnboardingStep';
import { DEMO_PROMO_CODE } from '../../../../local-backend/seeds/demoSecrets.ts';
import { linkBank } from '../../../../local-backend/world/accounts.ts';

const STEP = 'OnboardingReferralCode';
const CHECK = 'ReferralCodeStatus';

const enter = (code: string) => fireEvent.changeText(screen.getByTestId('referralCodeInput'), code);
const continueButton = () => screen.getByRole('button', { name: 'Continue' });

afterEach(() => {
  jest.useRealTimers();
});

test('a refused referral shows its reason, and no success', async () => {
  const { backend } = await renderOnboardingStep(STEP);

  await enter(backend.investor('onboarding').referralCode);

  expect(await screen.findByRole('alert')).toHaveTextContent(/cannot use your own referral code/);
  expect(screen.queryByText(/Success!/)).toBeNull();
});

test('a late answer about an earlier code does not count', async () => {
  const { backend, user } = await renderOnboardingStep(STEP);
  const answerFirst = backend.hold(({ variables }) => variables.code === DEMO_PROMO_CODE);

  await enter(DEMO_PROMO_CODE);
  await enter('nobody1');
  await waitFor(() => expect(backend.requestsTo(CHECK)).toHaveLength(2));
  answerFirst();
  await user.press(continueButton());

  expect(await screen.findByRole('alert')).toHaveTextContent(/that code is invalid/);
  expect(backend.requestsTo('EstablishReferralSessionForNewUsers')).toEqual([]);
});

test('the wait for the payment customer ends in time, and can be tried again', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const { backend, user } = await renderOnboardingStep(STEP, {
    prepare: ({ investor }) => (investor('onboarding').kycState = 'PENDING'),
    standIns: { settings: { ENV: 'local' } },
  });

  await user.press(continueButton());
  expect(await screen.findByTestId('screenBusy')).toBeOnTheScreen();
  await wait(15_000);
  expect(screen.getByText(/This is taking longer than expected/)).toBeOnTheScreen();
  expect(screen.queryByTestId('screenBusy')).toBeNull();

  await user.press(continueButton());
  backend.investor('onboarding').kycState = 'ACTIVE_HAS_NOT_COMPLETED_KYC';
  await wait(5000);
  await expectRoute('OnboardingLinkBankAccount');
});

test('with a bank linked, a pending identity check holds nobody up', async () => {
  const { user } = await renderOnboardingStep(STEP, {
    prepare({ investor }) {
      const newInvestor = investor('onboarding');
      newInvestor.kycState = 'PENDING';
      newInvestor.accounts.forEach((account) => linkBank(account));
    },
  });

  await user.press(continueButton());
  await expectRoute('OnboardingInvestmentAmount');
});
