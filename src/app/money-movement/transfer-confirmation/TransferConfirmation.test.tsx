import { act, screen, waitFor } from '@testing-library/react-native';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { STORED_FUNDS_TRANSFER_KEY } from '@/app/frame/storage/storageKeys';
import { keyValueStore } from '@/platform/key-value-store';
import { standIns } from '@/platform/stand-ins/handle';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton, swipeRow } from '@/testing/screenQueries';
import { createBackend, type Backend } from '../../../../local-backend/createBackend.ts';
import { dayOf, daysAhead } from '../../../../local-backend/world/calendar.ts';

const CREATE = 'CreateVerifiedFundsTransfer';

// Every backend seeds the same ids.
const seasoned = createBackend().investor('seasoned');
const [account] = seasoned.accounts;
const deposit: FundsTransferParams = {
  transferActivityType: 'oneTime',
  amountCents: 12_345,
  fromAccountType: 'external',
  fromBankAccountId: account?.bankTrustline.bankAccount?.id,
  toBankAccountId: account?.internalTrustline.bankAccount.id,
  toAccountId: account?.id,
};

afterEach(() => jest.useRealTimers());

const storedRecord = () => keyValueStore.get(STORED_FUNDS_TRANSFER_KEY);
const reports = () => JSON.stringify(standIns.callsTo('errorReporter.error'));

async function openConfirmation(stored: FundsTransferParams, inRoute?: FundsTransferParams) {
  const { backend, user } = await renderApp({
    as: 'seasoned',
    standIns: { pushPermission: 'granted' },
    stored: { [STORED_FUNDS_TRANSFER_KEY]: stored },
    screen: 'TransferConfirmation',
    params: { fundsTransferParams: inRoute },
  });
  const button = await screen.findByRole('button', { name: /^(Move Money|Yes, Cancel)$/ });
  return { backend, confirm: () => user.press(button) };
}

async function expectFailure(reported: string) {
  await screen.findByText(/^It appears there was an error\./);
  await waitFor(() => expect(screen.queryByTestId('loadingVeil')).toBeNull());
  await expectRoute('TransferConfirmation');
  expect(reports()).toContain(reported);
  expect(await storedRecord()).not.toBeNull();
}

test('a refusal is reported in its own words, shown in general ones, and can be tried again', async () => {
  const { backend, confirm } = await openConfirmation(deposit);
  const detail =
    'You cannot transfer out newly deposited funds until it has been in your Alderquay account for 5 days';
  backend.fail(CREATE, { payloadError: { detail } }, { times: 1 });

  await confirm();
  await expectFailure('uncleared funds still processing');

  await confirm();
  await expectRoute('FundsTransferSuccess');
  expect(await storedRecord()).toBeNull();
});

test.each(['FAILED', 'REJECTED'])('a transfer answered as %s is a failure', async (state) => {
  const { confirm } = await openConfirmation(deposit);
  const backendFetch = globalThis.fetch;
  globalThis.fetch = async (url, init) => {
    const answer = await backendFetch(url, init);
    if (!String(init?.body).includes(CREATE)) return answer;
    return new Response((await answer.text()).replace('PENDING_CREDIT', state));
  };

  await confirm();

  await expectFailure(state);
});

test.each([
  ['paused', 0],
  ['resumed', 1],
])('once investing has been %s elsewhere, %i portfolios are named', async (change, rows) => {
  const setPaused = ({ investor }: Backend, paused: boolean) => {
    const config = investor('newcomer').accounts[0]?.autoInvestorAccountConfig;
    if (config) config.paused = paused;
  };
  const { backend } = await renderApp({
    as: 'newcomer',
    prepare: (seeded) => setPaused(seeded, change === 'resumed'),
  });
  setPaused(backend, change === 'paused');
  await openScreen('TransferConfirmation', {
    fundsTransferParams: { ...deposit, toAccountType: 'INVESTOR_AUTO' },
  });
  await findButton('Move Money');

  await waitFor(() => expect(screen.queryAllByText('Investment Allocation:')).toHaveLength(rows));
});

test('a record without its bank account sends nothing', async () => {
  const { backend, confirm } = await openConfirmation({ ...deposit, fromBankAccountId: undefined });

  await confirm();

  await expectFailure('Invalid transfer parameters');
  expect(backend.requestsTo(CREATE)).toEqual([]);
});

test('an order under way is not sent again, and the back key does not leave it', async () => {
  const { backend, confirm } = await openConfirmation({
    ...deposit,
    transferActivityType: 'ScheduleRecurringTransfer',
    interval: 'FIRST_AND_FIFTEENTH',
  });
  const release = backend.hold('CreateRecurringTransferSchedule');

  await confirm();
  await confirm();
  await pressBackKey();
  await expectRoute('TransferConfirmation');
  release();

  await screen.findByText('Recurring transfer scheduled successfully');
  expect(backend.requestsTo('CreateRecurringTransferSchedule')).toHaveLength(1);
  expect(screen.queryByTestId('loadingVeil')).toBeNull();
});

test('a confirmation that is left overnight names the day that is estimated now', async () => {
  jest.useFakeTimers({ advanceTimers: true, now: new Date(2026, 11, 15, 20) });
  await openConfirmation(deposit);
  expect(screen.getByText('December 22, 2026')).toBeOnTheScreen();

  jest.setSystemTime(new Date(2026, 11, 16, 8));
  await act(async () => standIns.emit('appState', 'active'));
  expect(await screen.findByText('December 23, 2026')).toBeOnTheScreen();
});

test('a new schedule whose start passed while it waited starts tomorrow', async () => {
  const { backend, confirm } = await openConfirmation({
    ...deposit,
    transferActivityType: 'ScheduleRecurringTransfer',
    interval: 'WEEKLY',
    scheduleStartOn: `${dayOf(daysAhead(-3))}T12:00:00.000Z`,
  });

  await confirm();

  await expectRoute('FundsTransferSuccess');
  expect(backend.investor('seasoned').schedules.at(-1)).toMatchObject({
    amountCents: deposit.amountCents,
    scheduleStartOn: dayOf(daysAhead(1)),
  });
});

describe('a changed schedule', () => {
  const id = seasoned.schedules[0]?.id;

  test('sends only its amount and start, and leaves no record to confirm again', async () => {
    const edit = { id, amountCents: 7000, interval: 'WEEKLY' } as const;
    const { backend, confirm } = await openConfirmation({
      ...edit,
      transferActivityType: 'editRecurring',
    });

    await confirm();

    await expectRoute('FundsTransferSuccess');
    expect(backend.requestsTo('UpdateRecurringTransferSchedule')[0]?.variables).toEqual({
      input: { id: Number(id), recurringTransferSchedule: { amountCents: 7000 } },
    });
    expect(await storedRecord()).toBeNull();
  });

  test('takes its record along when it is cancelled elsewhere', async () => {
    const { user } = await renderApp({
      as: 'seasoned',
      screen: 'TransfersAndInvestments',
      stored: { [STORED_FUNDS_TRANSFER_KEY]: { id, transferActivityType: 'editRecurring' } },
    });
    await swipeRow('recurringInvestment0', 'Cancel');
    await user.press(await screen.findByRole('button', { name: 'Yes, Cancel' }));

    await waitFor(async () => expect(await storedRecord()).toBeNull());
  });

  test('keeps an unrelated stored transfer when it is cancelled from its list', async () => {
    const cancel = { id, transferActivityType: 'cancelRecurring' } as const;
    const { confirm } = await openConfirmation(deposit, cancel);

    await confirm();

    await expectRoute('TransferOptions');
    expect(await storedRecord()).toBe(JSON.stringify(deposit));
  });
});
