/*
 * Drives the projection form from typing an amount to the transfer screen, and checks what was
 * stored for the transfer on the way. One test covers the lower limit and a recurring transfer,
 * the other a one-time amount on top of existing holdings.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { STORED_FUNDS_TRANSFER_KEY } from '@/app/frame/storage/storageKeys';
import { keyValueStore } from '@/platform/key-value-store';
import { expectRoute, renderApp } from '@/testing/renderApp';

const TOO_SMALL = 'Must be more than $10.00';

/**
 * An absent key is parsed as `null`, so the result is a plain value to compare either way.
 */
const storedTransfer = async () =>
  JSON.parse((await keyValueStore.get(STORED_FUNDS_TRANSFER_KEY)) ?? 'null');
/**
 * The input takes the digits as cents: "999" stands for $9.99.
 */
const typeCents = (cents: string) => fireEvent.changeText(screen.getByLabelText('Amount'), cents);
const setUp = () => screen.findByRole('button', { name: 'Set Up Transfer' });

// Typing 999 shows no error by itself; pressing the button does. Once an error is showing,
// correcting the amount to 1000 clears it after a short delay, without another press.
test('too small an amount is refused, and a mended one starts a recurring transfer', async () => {
  const { user } = await renderApp({ as: 'funded', screen: 'Projection' });
  const button = await setUp();

  await typeCents('999');
  expect(screen.queryByText(TOO_SMALL)).toBeNull();
  await user.press(button);
  await screen.findByText(TOO_SMALL);
  await expectRoute('Projection');

  await typeCents('1000');
  await waitFor(() => expect(screen.queryByText(TOO_SMALL)).toBeNull());
  await user.press(button);

  await expectRoute('TransferOptions');
  expect(await storedTransfer()).toEqual({
    amountCents: 1000,
    transferActivityType: 'ScheduleRecurringTransfer',
    interval: 'MONTHLY',
  });
});

// The chart first adds the opening amount to the contributions, 400,000 + 100,000 cents, or
// $5,000.00. After typing, it is 400,000 + 25,000, or $4,250.00. The stored transfer has no
// interval or type, which is what marks it as one-time.
test('a one-time amount is added once to what the account holds, and handed over alone', async () => {
  const startPageAccountSummary = {
    moneyAtWorkAmountCents: 500_000,
    netContributionAmountCents: 400_000,
  };
  const { user } = await renderApp({
    as: 'funded',
    screen: 'Projection',
    params: { startPageAccountSummary },
  });

  await user.press(await screen.findByRole('button', { name: 'Frequency, Monthly' }));
  await user.press(await screen.findByRole('radio', { name: 'One Time' }));
  await screen.findByText('$5,000.00');
  await typeCents('25000');
  await screen.findByText('$4,250.00');
  await user.press(await setUp());

  await expectRoute('TransferOptions');
  expect(await storedTransfer()).toEqual({ amountCents: 25_000 });
});
