import { act, screen, waitFor } from '@testing-library/react-native';
import { expectRoute } from '@/testing/renderApp';
import { renderOnboardingStep } from '@/testing/renderOnboardingStep';
import { findButton, untilLoaded } from '@/testing/screenQueries';
import { linkBank } from '../../../../local-backend/world/accounts.ts';

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function linkSlowBank() {
  const app = await renderOnboardingStep('OnboardingLinkBankAccount', {
    standIns: { flags: { AllowTransferInWithPendingBankAccount: false } },
  });
  const { backend, user } = app;
  backend.holdProgress();
  await waitFor(() => expect(backend.requestsTo('RetrievePlaidToken')).toHaveLength(1));
  await wait(100);

  await user.press(screen.getByRole('button', { name: 'Connect My Bank' }));
  await user.press(await screen.findByRole('button', { name: 'Link a slow bank' }));
  await waitFor(() => expect(backend.requestsTo('BankAccountInfo').length).toBeGreaterThan(1));
  await wait(100);
  return app;
}

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true });
});
afterEach(() => {
  jest.useRealTimers();
});

test('waits for a slow bank alone, and moves on although the accounts cannot be reloaded', async () => {
  const { backend, user } = await linkSlowBank();
  await wait(10_000);
  expect(screen.getByTestId('screenBusy')).toBeOnTheScreen();

  backend.fail('Accounts', 'dropped');
  backend.hold('RecordAffiliateEvent');
  backend.moveOn();
  await wait(2000);

  await expectRoute('OnboardingInvestmentAmount');
  backend.heal();
  await untilLoaded();
  await user.press(screen.getByRole('radio', { name: '$2,500' }));
  await user.press(screen.getByRole('button', { name: 'Continue' }));
  await findButton('Invest');
  expect(screen.queryByText('Network request failed')).toBeNull();
});

test('gives up on a bank that stays pending, and goes on if it is ready after a failed poll', async () => {
  const { backend, user } = await linkSlowBank();

  await wait(60_000);
  await expectRoute('PendingBankAccount');

  backend.fail('BankAccountInfo', 'dropped', { times: 1 });
  await user.press(await screen.findByRole('button', { name: 'Back' }));
  await wait(2100);
  backend.moveOn();
  await wait(2000);
  await expectRoute('OnboardingInvestmentAmount');
});

test('a bank that breaks during the wait can be replaced', async () => {
  const { backend, user } = await linkSlowBank();

  for (const { bankTrustline } of backend.investor('onboarding').accounts) {
    if (bankTrustline.bankAccount) bankTrustline.bankAccount.state = 'BROKEN';
  }
  await wait(2000);
  await user.press(await screen.findByRole('button', { name: 'Try to Connect Again' }));
  await wait(100);
  await user.press(await screen.findByRole('button', { name: 'Connect My Bank' }));
  await user.press(await screen.findByRole('button', { name: 'Link checking' }));

  await expectRoute('OnboardingInvestmentAmount');
});

test.each([
  ['an active bank', 'OnboardingInvestmentAmount', {}],
  [
    'a bank that awaits its micro-deposits',
    'PendingBankAccount',
    { state: 'PENDING_VERIFICATION', verificationLevel: 'MICRODEPOSITS' },
  ],
] as const)(
  '%s that was linked elsewhere meanwhile is found once another is refused',
  async (_, route, details) => {
    const { backend, user } = await renderOnboardingStep('OnboardingLinkBankAccount');
    await wait(100);
    backend.investor('onboarding').accounts.forEach((account) => linkBank(account, details));

    await user.press(screen.getByRole('button', { name: 'Connect My Bank' }));
    await user.press(await screen.findByRole('button', { name: 'Link checking' }));

    await expectRoute(route);
  },
);
