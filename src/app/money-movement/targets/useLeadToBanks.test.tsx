import { fireEvent, screen } from '@testing-library/react-native';
import { STORED_FUNDS_TRANSFER_KEY } from '@/app/frame/storage/storageKeys';
import { keyValueStore } from '@/platform/key-value-store';
import { expectRoute, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton, untilLoaded } from '@/testing/screenQueries';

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

test.each([
  ['no bank', null],
  ['a broken bank', 'BROKEN'],
] as const)('a withdrawal with %s does not come back as a deposit', async (_, state) => {
  const { user } = await renderApp({
    as: 'funded',
    screen: 'MoveFundsFlow',
    prepare: ({ investor }) =>
      investor('funded').accounts.forEach(({ bankTrustline }) => {
        const bank = bankTrustline.bankAccount;
        bankTrustline.bankAccount = bank && state && { ...bank, state };
      }),
  });
  await user.press(await findButton('Move Money'));
  await screen.findByTestId('moveFundsScreen');
  await untilLoaded();
  await user.press(screen.getByTestId('fromDropdown'));
  await user.press(await screen.findByRole('radio', { name: /^Investor Account/ }));
  await user.press(await findButton('Continue'));

  await expectRoute('ManageBankAccounts');
  expect(await keyValueStore.get(STORED_FUNDS_TRANSFER_KEY)).toBeNull();
});
