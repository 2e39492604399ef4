import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/key-value-store';
import { expectRoute, renderApp } from '@/testing/renderApp';
import { createBackend } from '../../../../local-backend/createBackend.ts';
import { linkBank } from '../../../../local-backend/world/accounts.ts';
import { daysAhead } from '../../../../local-backend/world/calendar.ts';

// Every backend seeds the same ids.
const fromAccountId = createBackend().investor('bankBroken').accounts[0]?.id;
const withdrawal = { amountCents: 500, isWithdraw: true, fromAccountId, toBankAccountId: 'old' };

async function storedTransfer(): Promise<unknown> {
  return JSON.parse((await keyValueStore.get('fundsTransferParamsKey')) ?? '');
}

async function submitNumbers(routingNumber: string, accountNumber: string) {
  await fireEvent.changeText(await screen.findByLabelText(/Routing Number/), routingNumber);
  await fireEvent.changeText(screen.getByLabelText(/Account Number/), accountNumber);
  await fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
}

afterEach(() => jest.useRealTimers());

test('incomplete numbers are not sent', async () => {
  const { backend } = await renderApp({ as: 'noBank', screen: 'LinkMicroDeposit' });
  await submitNumbers('12345678', '');

  expect(await screen.findByText('Must be exactly 9 digits')).toBeOnTheScreen();
  expect(screen.getByText('Bank Account Number Required')).toBeOnTheScreen();
  expect(backend.requestsTo('InitiateMicroDepositVerification')).toEqual([]);
});

test('replacing a broken bank judges and stores only the new one', async () => {
  const { user } = await renderApp({
    as: 'bankBroken',
    screen: 'LinkMicroDeposit',
    stored: { fundsTransferParamsKey: withdrawal },
  });

  await submitNumbers('123456780', '0000');
  await user.press(await screen.findByRole('button', { name: 'Try to Connect Again' }));
  await expectRoute('LinkMicroDeposit');
  expect(await storedTransfer()).toEqual(withdrawal);

  await submitNumbers('123456780', '55667788');
  await expectRoute('PendingBankAccount');
  expect(await storedTransfer()).toMatchObject({
    toAccountDescription: 'Lantern Street Bank 7788',
  });
});

test("another account's withdrawal keeps its own bank", async () => {
  const another = { ...withdrawal, fromAccountId: 'another' };
  await renderApp({
    as: 'bankBroken',
    screen: 'LinkMicroDeposit',
    stored: { fundsTransferParamsKey: another },
  });

  await submitNumbers('123456780', '55667788');
  await expectRoute('PendingBankAccount');
  expect(await storedTransfer()).toEqual(another);
});

test('a bank that was linked elsewhere meanwhile is found once the numbers are refused', async () => {
  const { backend, user } = await renderApp({ as: 'noBank', screen: 'LinkBankAccount' });
  await user.press(await screen.findByText('Manually link Bank Account'));
  backend.investor('noBank').accounts.forEach((account) => linkBank(account));

  await submitNumbers('123456780', '55667788');
  await user.press(await screen.findByRole('button', { name: 'Connect with Plaid Instead' }));
  await expectRoute('LinkBankSuccess');
});

test('only numbers that were taken after all lead on once they are refused', async () => {
  const { backend, user } = await renderApp({ as: 'noBank', screen: 'LinkMicroDeposit' });
  backend.fail('InitiateMicroDepositVerification', 'answerLost', { times: 1 });
  await submitNumbers('123456780', '55667788');
  await user.press(await screen.findByRole('button', { name: 'Try Again' }));

  await submitNumbers('123456780', '55667789');
  await user.press(await screen.findByRole('button', { name: 'Try to Connect Again' }));
  await submitNumbers('123456780', '55667788');
  await expectRoute('PendingBankAccount');
});

test('a failed bank that cannot be replaced yet leads to the day when it can', async () => {
  await renderApp({
    as: 'bankBroken',
    screen: 'LinkMicroDeposit',
    prepare({ investor }) {
      for (const { bankTrustline } of investor('bankBroken').accounts) {
        bankTrustline.bankAccountProbationEndsOn = daysAhead(120);
      }
    },
  });
  await submitNumbers('123456780', '55667788');

  await expectRoute('ManageBankAccounts');
  expect(await screen.findByText(/^Changes allowed after/)).toBeOnTheScreen();
});

test('the wait ends on the pending screen when the bank never answers', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { backend } = await renderApp({ as: 'noBank', screen: 'LinkMicroDeposit' });
  await screen.findByLabelText(/Routing Number/);
  backend.fail('BankAccountInfo', 'dropped');
  const reads = () => backend.requestsTo('BankAccountInfo').length;
  const readsBefore = reads();

  await submitNumbers('123456780', '55667788');
  await waitFor(() => expect(reads()).toBeGreaterThan(readsBefore + 2));
  await expectRoute('LinkMicroDeposit');

  await act(() => jest.advanceTimersByTimeAsync(30_000));
  await expectRoute('PendingBankAccount');
});
