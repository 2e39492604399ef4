import { screen, waitFor } from '@testing-library/react-native';
import { STORED_PRODUCT_INVESTMENT_KEY } from '@/app/frame/storage/storageKeys';
import { keyValueStore } from '@/platform/key-value-store';
import type { StandInState } from '@/platform/stand-ins/types';
import { expectRoute, openScreen, renderApp } from '@/testing/renderApp';

const investment = { amountCents: 25_050, product: { descriptiveName: 'Corbel Portfolio' } };
const pendingInvestment = () => keyValueStore.get(STORED_PRODUCT_INVESTMENT_KEY);

async function answer(name: string, pushPermission: StandInState['pushPermission']) {
  const { user } = await renderApp({
    as: 'funded',
    screen: 'TransferPushNotificationPrompt',
    standIns: { pushPermission },
    stored: { [STORED_PRODUCT_INVESTMENT_KEY]: investment },
  });
  await user.press(await screen.findByRole('button', { name }));
  return user;
}

test.each([
  ['Yes, Notify Me', 'granted'],
  ['No, Thank You', 'undecided'],
] as const)('"%s" leads to the summary, which clears the investment', async (name, permission) => {
  const user = await answer(name, permission);

  await expectRoute('Dashboard');
  for (const text of ['My Bank Account', '-$250.50', '+$250.50']) {
    expect(await screen.findByText(text)).toBeOnTheScreen();
  }
  await user.press(screen.getByRole('button', { name: 'Go to Dashboard' }));
  await waitFor(async () => expect(String(await pendingInvestment())).not.toMatch(/amountCents/));
});

test('a refused permission leads to the system settings, and the investment stays', async () => {
  await answer('Yes, Notify Me', 'denied');

  await expectRoute('SystemSettings');
  expect(await pendingInvestment()).toBe(JSON.stringify(investment));
});

test('the summary does not rise over the next page, and the investment is cleared all the same', async () => {
  await answer('No, Thank You', 'undecided');
  await expectRoute('Dashboard');
  await openScreen('TransferHistory');

  await waitFor(async () => expect(String(await pendingInvestment())).not.toMatch(/amountCents/));
  expect(screen.queryByRole('button', { name: 'Go to Dashboard' })).toBeNull();
});
