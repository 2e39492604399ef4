import { act, screen, waitFor } from '@testing-library/react-native';
import { expectRoute, openScreen, renderApp, swipeBack } from '@/testing/renderApp';
import { daysAhead } from '../../../../local-backend/world/calendar.ts';
import { deposit, failTransfer } from '../../../../local-backend/world/ledger.ts';
import { pressingNotice } from './pressingNotice';

const FAILURE = /unable to complete your funds transfer/;
const CONFIRMATION = { screen: 'TransferConfirmation' };

afterEach(() => jest.useRealTimers());

test('waiting micro-deposits are not mentioned on the confirmation', () => {
  const facts = {
    kycPending: false,
    needsDocuments: false,
    needsMoreInformation: false,
    isMicroDepositPending: true,
    kycBroken: true,
  };

  expect(pressingNotice(facts, undefined)).toBe('microDeposits');
  expect(pressingNotice(facts, 'TransferConfirmation')).toBe('kycBroken');
});

test.each([
  ['kycInformationRequired', /Verify Info/, 'VerifyInfo'],
  ['bankBroken', /Fix Bank/, 'LinkBankAccount'],
] as const)('the notice of %s leads to its remedy', async (as, name, route) => {
  const { user } = await renderApp({ as, ...CONFIRMATION });

  await user.press(await screen.findByRole('button', { name }));
  await expectRoute(route);
});

test.each([
  ['is the latest', false, FAILURE],
  ['has been followed by another', true, /issue with the connected bank/],
])('with a broken bank and a failed transfer that %s', async (_, isFollowed, message) => {
  const { backend } = await renderApp({
    as: 'failedTransfer',
    ...CONFIRMATION,
    prepare(prepared) {
      const [account] = prepared.investor('failedTransfer').accounts;
      if (!account?.bankTrustline.bankAccount) return;
      if (isFollowed) deposit(account, 1000);
      account.bankTrustline.bankAccount.state = 'BROKEN';
    },
  });

  await waitFor(() => expect(backend.requestsTo('FailedFundsTransfers')).not.toEqual([]));
  expect(await screen.findByText(message)).toBeOnTheScreen();
});

test('a dismissed failure does not silence the next one', async () => {
  const { backend, user } = await renderApp({ as: 'failedTransfer', ...CONFIRMATION });
  const dismiss = await screen.findByRole('button', { name: /Dismiss/ });
  const [account] = backend.investor('failedTransfer').accounts;
  if (account) failTransfer(deposit(account, 7700), daysAhead(1));

  await user.press(dismiss);
  expect(await screen.findByText(/\$77\.00/)).toBeOnTheScreen();
});

test('keeps asking about a bank that is being set up, and shows what became of it', async () => {
  const { backend } = await renderApp({
    as: 'bankWaiting',
    ...CONFIRMATION,
    prepare: (prepared) => prepared.holdProgress(),
  });
  await waitFor(() => expect(backend.requestsTo('FailedFundsTransfers')).not.toEqual([]));

  const bank = backend.investor('bankWaiting').accounts[0]?.bankTrustline.bankAccount;
  if (bank) bank.state = 'BROKEN';

  expect(await screen.findByRole('button', { name: /Fix Bank/ })).toBeOnTheScreen();
});

test('asks nothing about that bank from beneath another page', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { backend } = await renderApp({
    as: 'bankWaiting',
    ...CONFIRMATION,
    prepare: (prepared) => prepared.holdProgress(),
  });
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const reads = () => backend.requestsTo('BankAccountInfo').length;
  await wait(1000);
  const readsBefore = reads();
  await wait(5000);
  expect(reads()).toBeGreaterThan(readsBefore + 2);

  await openScreen('TransferHistory');
  await wait(1000);
  const readsInView = reads();
  await wait(5000);
  expect(reads()).toBe(readsInView);
});

test('drops a notice whose obstacle was removed on another screen', async () => {
  const { backend } = await renderApp({ as: 'bankBroken', ...CONFIRMATION });
  await screen.findByRole('button', { name: /Fix Bank/ });

  await openScreen('TransferHistory');
  const bank = backend.investor('bankBroken').accounts[0]?.bankTrustline.bankAccount;
  if (bank) bank.state = 'ACTIVE';
  await swipeBack();

  await expectRoute('TransferConfirmation');
  await waitFor(() => expect(screen.queryByRole('button', { name: /Fix Bank/ })).toBeNull());
});
