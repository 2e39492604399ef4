import { act, screen, waitFor } from '@testing-library/react-native';
import type { ConnectAchWithPlaidMutation } from '@/app/api/generated/operations';
import { NavigationState } from '@/app/vocabulary';
import { keyValueStore } from '@/platform/key-value-store';
import { standIns } from '@/platform/stand-ins/handle';
import { alterAnswers } from '@/testing/alterAnswers';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton, untilLoaded } from '@/testing/screenQueries';
import { createBackend } from '../../../../local-backend/createBackend.ts';
import type { InvestorKey } from '../../../../local-backend/seeds/investors.ts';
import { daysAhead } from '../../../../local-backend/world/calendar.ts';

type Start = Parameters<typeof renderApp>[0];
type User = Awaited<ReturnType<typeof renderApp>>['user'];

// Every backend seeds the same ids.
const firstAccountOf = (key: InvestorKey) => createBackend().investor(key).accounts[0]?.id;

const deposit = {
  transferActivityType: 'oneTime',
  amountCents: 20_000,
  fromBankAccountId: 'old',
  toBankAccountId: 'cash',
  toAccountId: firstAccountOf('noBank'),
};

const pressPlaid = async (user: User) => {
  // The bone goes once the requests of the screen's opening have been answered.
  await screen.findByText('Manually link Bank Account');
  await user.press(screen.getByRole('button', { name: /^Instantly link/ }));
};

async function linkWithPlaid(user: User, outcome: string) {
  await pressPlaid(user);
  await user.press(await findButton(outcome));
}

async function openLinkBank(start: Start = {}) {
  const app = await renderApp({ as: 'noBank', screen: 'LinkBankAccount', ...start });
  const tokenRequests = () => app.backend.requestsTo('RetrievePlaidToken');
  await waitFor(() => expect(tokenRequests()).toHaveLength(1));
  await screen.findByText('Manually link Bank Account');
  return { ...app, tokenRequests };
}

afterEach(() => {
  jest.useRealTimers();
});

test('a completed transfer goes on to its confirmation, drawing on the new bank', async () => {
  const { user } = await openLinkBank({ stored: { fundsTransferParamsKey: deposit } });
  await linkWithPlaid(user, 'Link savings');

  await expectRoute('TransferConfirmation');
  expect(JSON.parse((await keyValueStore.get('fundsTransferParamsKey')) ?? '')).toMatchObject({
    fromAccountDescription: 'Harborview Bank 2265',
    toBankAccountId: 'cash',
  });
});

test("fixing one account's bank leaves a transfer into another account alone", async () => {
  const schedule = {
    ...deposit,
    transferActivityType: 'ScheduleRecurringTransfer',
    toAccountId: firstAccountOf('secondBankBroken'),
  };
  const { user } = await renderApp({
    as: 'secondBankBroken',
    screen: 'ManageBankAccounts',
    stored: { fundsTransferParamsKey: schedule },
  });
  await user.press(await findButton(/Fix Bank Account/));
  await linkWithPlaid(user, 'Link checking');

  await expectRoute('LinkBankSuccess');
  expect(await keyValueStore.get('fundsTransferParamsKey')).toBe(JSON.stringify(schedule));
});

test('the flow links a bank to the account that its form names, and the form then offers it', async () => {
  const { user } = await renderApp({
    as: 'secondBankBroken',
    screen: 'TransferFlow',
    stored: { fundsTransferParamsKey: { amountCents: 20_000 } },
    prepare({ investor }) {
      const [selected] = investor('secondBankBroken').accounts;
      Object.assign(selected?.bankTrustline.bankAccount ?? {}, { state: 'BROKEN' });
    },
  });
  await screen.findByTestId('transferFundsScreen');
  await untilLoaded();
  await user.press(screen.getByTestId('fromDropdown'));
  await user.press(await screen.findByTestId('fromSelection1'));
  await user.press(await findButton('Continue'));
  await linkWithPlaid(user, 'Link savings');
  await expectRoute('TransferConfirmation');

  await pressBackKey();
  await expectRoute('TransferFunds');
  await waitFor(() =>
    expect(screen.getByTestId('fromDropdown')).toHaveTextContent(/Harborview Bank 2265/),
  );
});

test('a deposit that needs verification takes the place of an abandoned investment', async () => {
  const { user } = await openLinkBank({
    stored: {
      fundsTransferParamsKey: { ...deposit, amountCents: 600_000 },
      navigationStateKey: NavigationState.InvestmentKYC,
    },
    prepare: (backend) =>
      Object.assign(backend.investor('noBank'), { kycState: 'ACTIVE_HAS_NOT_COMPLETED_KYC' }),
  });
  await linkWithPlaid(user, 'Link checking');

  await expectRoute('VerifyInfo');
  expect(await keyValueStore.get('navigationStateKey')).toBe(NavigationState.MoveFundsKYC);
});

test('an amount that never went through a form ends on the success screen', async () => {
  const stored = { fundsTransferParamsKey: { amountCents: 20_000 } };
  const { user } = await openLinkBank({ stored });
  await linkWithPlaid(user, 'Link checking');

  await expectRoute('LinkBankSuccess');
});

test('a bank is linked although the account could not be read on opening', async () => {
  const { backend, user } = await openLinkBank({
    prepare: ({ fail }) => fail('BankAccountInfo', 'dropped'),
  });
  await screen.findByText('It appears there was an error.');
  backend.heal();
  await linkWithPlaid(user, 'Link checking');

  await expectRoute('LinkBankSuccess');
});

test('an answer that names no bank is reported, and the bank that was linked is found', async () => {
  const { user } = await openLinkBank();
  alterAnswers<ConnectAchWithPlaidMutation>('ConnectAchWithPlaid', ({ connectAchWithPlaid }) => {
    Object.assign(connectAchWithPlaid ?? {}, { fundingSource: null });
  });
  await linkWithPlaid(user, 'Link checking');

  await expectRoute('LinkBankSuccess');
  const reports = standIns.callsTo('errorReporter.error');
  expect(reports.filter(([text]) => text === 'Invalid funding source.')).toHaveLength(1);
});

test('a bank that cannot move money yet ends the wait on the pending screen', async () => {
  const flags = { AllowTransferInWithPendingBankAccount: false };
  const { user } = await openLinkBank({ standIns: { flags } });
  await linkWithPlaid(user, 'Link a slow bank');

  expect(await screen.findByText(/We are verifying your entries/)).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
});

test('a bank that is refused while micro-deposits are on their way is an error', async () => {
  const { user } = await openLinkBank({ as: 'microDepositsPending' });
  await linkWithPlaid(user, 'Link checking');

  await findButton('Try to Connect Again');
});

test('a failed bank that cannot be replaced yet leads to the day when it can', async () => {
  const { user } = await openLinkBank({
    as: 'bankBroken',
    prepare({ investor }) {
      for (const { bankTrustline } of investor('bankBroken').accounts) {
        bankTrustline.bankAccountProbationEndsOn = daysAhead(120);
      }
    },
  });
  await linkWithPlaid(user, 'Link checking');

  await expectRoute('ManageBankAccounts');
  expect(await screen.findByText(/^Changes allowed after/)).toBeOnTheScreen();
});

test.each([
  ['noBank', 'LinkBankAccount', /^Instantly link/],
  ['onboarding', 'OnboardingLinkBankAccount', 'Connect My Bank'],
] as const)(
  '%s cannot press in vain on %s before the link token is there',
  async (as, name, button) => {
    const { backend, user } = await renderApp({ as });
    const answer = backend.hold('RetrievePlaidToken');
    await openScreen(name);
    await user.press(await screen.findByRole('button', { name: button, busy: true }));
    await expectRoute(name);

    answer();
    await user.press(await screen.findByRole('button', { name: button, busy: false }));
    await findButton('Link checking');
  },
);

test('Plaid opens once at a time, and again after it was left or failed to open', async () => {
  const { user } = await openLinkBank();
  await pressPlaid(user);
  await pressPlaid(user);
  expect(standIns.callsTo('bankLink.openLink')).toHaveLength(1);
  await user.press(screen.getByRole('button', { name: 'Exit' }));

  standIns.set({ failingCalls: ['bankLink.openLink'] });
  await pressPlaid(user);
  expect(await screen.findByText(/Error initializing Plaid/)).toBeOnTheScreen();
});

test('every failure to share a bank is shown, an empty answer included', async () => {
  const { backend, user } = await openLinkBank({ as: 'marlow' });
  backend.fail('ConnectBankAccountToUserAccount', 'nullPayload');

  for (const attempt of [1, 2]) {
    await user.press(await screen.findByRole('button', { name: /existing Marlow bank/ }));
    expect(await screen.findByText('Try linking again, or use another method.')).toBeOnTheScreen();
    expect(backend.requestsTo('ConnectBankAccountToUserAccount')).toHaveLength(attempt);
    await user.press(screen.getByRole('button', { name: 'Try to Connect Again' }));
    await expectRoute('LinkBankAccount');
  }
});

test('the link token is renewed after 25 minutes, and a failure is retried after a pause', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { backend, tokenRequests } = await openLinkBank();
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  backend.fail('RetrievePlaidToken', { payloadError: { detail: 'down' } }, { times: 1 });

  jest.setSystemTime(Date.now() + 24 * 60_000);
  await wait(2_000);
  expect(tokenRequests()).toHaveLength(1);

  jest.setSystemTime(Date.now() + 60_000);
  await wait(2_000);
  expect(tokenRequests()).toHaveLength(2);

  await wait(5_000);
  await waitFor(() => expect(tokenRequests()).toHaveLength(3));
  await wait(20_000);
  expect(tokenRequests()).toHaveLength(3);
});

test('a link token that takes long still counts', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { user } = await openLinkBank({
    prepare: ({ fail }) => fail('RetrievePlaidToken', { delayMs: 22_000 }),
  });
  await act(() => jest.advanceTimersByTimeAsync(23_000));
  await linkWithPlaid(user, 'Link checking');

  await expectRoute('LinkBankSuccess');
});
