import { fireEvent, screen } from '@testing-library/react-native';
import { STORED_FUNDS_TRANSFER_KEY } from '@/app/frame/storage/storageKeys';
import { keyValueStore } from '@/platform/key-value-store';
import { expectRoute, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton, untilLoaded } from '@/testing/screenQueries';
import type { InvestorKey } from '../../../../local-backend/seeds/investors.ts';
import { credit } from '../../../../local-backend/world/ledger.ts';
import type { Account } from '../../../../local-backend/world/types.ts';

type User = Awaited<ReturnType<typeof renderApp>>['user'];

async function enterAmount(cents: number) {
  await untilLoaded();
  await fireEvent.changeText(await screen.findByTestId('currencyInput'), String(cents));
}

async function choose(user: User, dropdown: string, choice: string) {
  await user.press(screen.getByTestId(dropdown));
  await user.press(await screen.findByTestId(choice));
}

async function linkBank(user: User) {
  await user.press(await findButton(/Link Bank Account/));
  await screen.findByText('Manually link Bank Account');
  await user.press(await findButton(/^Instantly link/));
  await user.press(await findButton('Link checking'));
  await findButton('Add Funds');
}

test.each([
  ['TransferFunds', 'no account'],
  ['TransferFunds', 'their new account'],
  ['RecurringTransfers', 'no account'],
])(
  '%s: whoever has no bank and chose %s links one on the way, and keeps their amount',
  async (form, source) => {
    const { user } = await renderApp({ as: 'newcomer', screen: form });
    await enterAmount(25_000);
    if (source !== 'no account') await choose(user, 'fromDropdown', 'fromSelection0');
    await user.press(await findButton('Continue'));

    await linkBank(user);
    await user.press(await findButton('Add Funds'));
    await user.press(await findButton('Continue'));

    await expectRoute('TransferConfirmation');
    expect(await screen.findByText('$250.00')).toBeOnTheScreen();
  },
);

test('a form that is returned to knows the new bank, and its weekly allowance', async () => {
  const { user } = await renderApp({ as: 'newcomer', screen: 'RecurringTransfers' });
  await enterAmount(600_000);
  await choose(user, 'recurringFrequencyDropdown', 'weekly');
  await user.press(await findButton('Continue'));
  await linkBank(user);
  await pressBackKey();
  await expectRoute('ManageBankAccounts');
  await pressBackKey();

  await untilLoaded();
  await user.press(await findButton('Continue'));
  await expectRoute('VerifyInfo');
});

test.each<[string, InvestorKey, (account: Account) => unknown]>([
  ['no bank', 'funded', ({ bankTrustline }) => (bankTrustline.bankAccount = null)],
  [
    'a broken bank',
    'funded',
    ({ bankTrustline }) => Object.assign(bankTrustline.bankAccount ?? {}, { state: 'BROKEN' }),
  ],
  [
    'only a reward',
    'newcomer',
    (account) => credit(account, { kind: 'reward', cents: 5000, description: 'Referral reward' }),
  ],
])('with %s, a withdrawal does not come back as a deposit', async (_, as, change) => {
  const { user } = await renderApp({
    as,
    screen: 'MoveFundsFlow',
    prepare: ({ investor }) => investor(as).accounts.forEach(change),
  });
  await user.press(await findButton('Move Money'));
  await screen.findByTestId('moveFundsScreen');
  await untilLoaded();
  await user.press(screen.getByTestId('fromDropdown'));
  await user.press(await screen.findByRole('radio', { name: /Investor Account/ }));
  await user.press(await findButton('Continue'));

  await expectRoute('ManageBankAccounts');
  expect(await keyValueStore.get(STORED_FUNDS_TRANSFER_KEY)).toBeNull();
});
