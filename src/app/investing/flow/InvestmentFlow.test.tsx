import { act, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { subMinutes } from 'date-fns/subMinutes';
import type { FundsTransferTargetsQuery } from '@/app/api/generated/operations';
import { STORED_PRODUCT_INVESTMENT_KEY } from '@/app/frame/storage/storageKeys';
import { keyValueStore } from '@/platform/key-value-store';
import { standIns } from '@/platform/stand-ins/handle';
import { alterAnswers } from '@/testing/alterAnswers';
import { announcements } from '@/testing/announcements';
import { investmentDraft } from '@/testing/investmentDraft';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import type { Backend } from '../../../../local-backend/createBackend.ts';

const DEPOSIT = 'CreateTransferLinkedInvestment';
const SCHEDULE = 'CreateRecurringFtLinkedInvestmentSchedule';
const PURCHASE = 'PurchaseInvestments';

afterEach(() => {
  jest.useRealTimers();
});

async function open(name: string, draft: object, prepare?: (backend: Backend) => void) {
  const { backend, user } = await renderApp({
    as: 'funded',
    screen: name,
    stored: { [STORED_PRODUCT_INVESTMENT_KEY]: draft },
    prepare,
  });
  const press = async (label: string | RegExp) =>
    user.press(await screen.findByRole('button', { name: label, busy: false }));
  return { backend, user, press };
}

const storedDraft = async () =>
  JSON.parse((await keyValueStore.get(STORED_PRODUCT_INVESTMENT_KEY)) ?? 'null');

test.each([
  [DEPOSIT, 'bank', undefined, ['INVESTMENT_INITIATED_EXISTING_USER']],
  [PURCHASE, 'account', 'WEEKLY', ['INVESTMENT_INITIATED_EXISTING_USER']],
  [
    SCHEDULE,
    'bank',
    'FIRST_AND_FIFTEENTH',
    ['RECURRING_INVESTMENT_SCHEDULED', 'RECURRING_FIRST_AND_FIFTEENTH_INVESTMENT_SCHEDULED'],
  ],
] as const)(
  '%s fails without a payload, and its retry cannot be left or repeated',
  async (operation, payer, frequency, events) => {
    const { backend, user, press } = await open(
      'InvestmentVerification',
      await investmentDraft(payer, frequency),
    );
    backend.fail(operation, 'nullPayload', { times: 1 });

    await press('Invest');
    await press('Dismiss message');
    await expectRoute('InvestmentVerification');
    expect(screen.queryByText('Frequency:') !== null).toBe(operation === SCHEDULE);
    expect(screen.queryByText('Starting on:')).toBeNull();

    const answer = backend.hold(operation);
    await press('Invest');
    await user.press(screen.getByRole('button', { name: 'Invest' }));
    await pressBackKey();
    await expectRoute('InvestmentVerification');
    answer();

    await expectRoute('InvestmentSuccess');
    expect(backend.requestsTo(operation)).toHaveLength(2);
    await waitFor(() => expect(backend.investor('funded').affiliateEvents).toEqual(events));
  },
);

test.each(['amountCents', 'product', 'fromTarget'])(
  'nothing is ordered without its %s',
  async (field) => {
    await open('InvestmentVerification', {
      ...(await investmentDraft('bank')),
      [field]: undefined,
    });

    expect(await screen.findByRole('button', { name: 'Invest' })).toBeDisabled();
  },
);

test('a stored source that is no longer listed gives way to the bank', async () => {
  const gone = { external: true, fromBankAccount: { id: 'gone', descriptiveName: 'Old Bank' } };
  const { fromTarget, toTarget, product } = await investmentDraft('bank');
  const { press } = await open('InvestmentConfiguration', {
    product,
    amountCents: 500,
    fromTarget: gone,
  });

  await press('Continue');

  await expectRoute('InvestmentVerification');
  expect(await storedDraft()).toMatchObject({
    product,
    fromTarget,
    toTarget,
    interval: { value: 'ONE_TIME' },
  });
});

async function configureWith(alter: (data: FundsTransferTargetsQuery) => void) {
  const opened = await open('Dashboard', await investmentDraft('bank'));
  alterAnswers('FundsTransferTargets', alter);
  await openScreen('InvestmentConfiguration');
  return opened;
}

test('the first destination holds the investment, also beside one without an account', async () => {
  const { press } = await configureWith(({ fundsTransferTargets }) => {
    const destinations = fundsTransferTargets?.find(({ external }) => external)?.toTargets;
    if (destinations?.[0]) destinations.push({ ...destinations[0], account: null });
  });

  await press('Continue');

  await expectRoute('InvestmentVerification');
  expect((await storedDraft()).toTarget.account).not.toBeNull();
});

test('going back before the sources have loaded keeps the remembered one', async () => {
  const draft = await investmentDraft('account');
  const { backend } = await open('Dashboard', draft);
  backend.hold('FundsTransferTargets');
  await openScreen('InvestmentConfiguration');

  await pressBackKey();

  await expectRoute('Dashboard');
  expect((await storedDraft()).fromTarget).toEqual(draft.fromTarget);
});

test('without a source to pay with, the configuration leads to the banks', async () => {
  const { press } = await configureWith((data) => {
    data.fundsTransferTargets = [];
  });

  await press('Continue');
  await expectRoute('ManageBankAccounts');

  await pressBackKey();
  await screen.findByText('Please select a bank account from which to invest.');
});

test('a broken bank is not left to pay, but led to', async () => {
  const { press } = await open(
    'InvestmentConfiguration',
    await investmentDraft('bank'),
    ({ investor }) =>
      investor('funded').accounts.forEach(({ bankTrustline }) =>
        Object.assign(bankTrustline.bankAccount ?? {}, { state: 'BROKEN' }),
      ),
  );

  await press('Continue');
  await screen.findByText('Fix Bank Account');
});

test('once the cash is spent, the covered form says nothing of it', async () => {
  const draft = { ...(await investmentDraft('account')), amountCents: 250_000 };
  const { press } = await open('InvestmentConfiguration', draft);
  await press('Continue');
  await press('Invest');
  await expectRoute('InvestmentSuccess');

  await screen.findByText(/exceeds account balance/, { includeHiddenElements: true });
  expect(announcements().join()).not.toContain('exceeds');
});

test('a recurring investment that is left open overnight still starts tomorrow', async () => {
  const midnight = addDays(new Date().setHours(0, 0, 0, 0), 1);
  jest.useFakeTimers({ advanceTimers: true, now: subMinutes(midnight, 5) });
  const { user, press } = await open('InvestmentConfiguration', await investmentDraft('bank'));
  await user.press(await screen.findByTestId('recurringIntervalDropdown'));
  await user.press(await screen.findByRole('radio', { name: 'Weekly' }));

  jest.setSystemTime(midnight);
  await act(async () => standIns.emit('appState', 'active'));
  await press('Continue');

  await expectRoute('InvestmentVerification');
  expect((await storedDraft()).startOnDate).toContain(format(addDays(midnight, 1), 'yyyy-MM-dd'));
});

test('without an offering the flow says so, and goes no further', async () => {
  const { press } = await open('InvestmentFlow', {}, ({ world }) => {
    world.corbel.closesAt = new Date(0);
  });

  await screen.findByText(/^Uh Oh!/);
  await press('Continue');

  expect(await storedDraft()).toEqual({});
  await expectRoute('InvestmentProductChoice');
});
