import { screen } from '@testing-library/react-native';
import type { AccountsQuery } from '@/app/api/generated/operations';
import { STORED_FUNDS_TRANSFER_KEY } from '@/app/frame/storage/storageKeys';
import { alterAnswers } from '@/testing/alterAnswers';
import { expectRoute, renderApp } from '@/testing/renderApp';
import { pullToRefresh } from '@/testing/screenQueries';

const start = { screen: 'TransferFunds', standIns: { pushPermission: 'granted' } } as const;
const continueButton = () => screen.getByRole('button', { name: 'Continue' });

test('an accredited investor starts on a $5,000 deposit from their bank', async () => {
  const { user } = await renderApp({ ...start, as: 'seasoned' });
  await screen.findByText(/^Tidewater Savings 4821 \(/);

  await user.press(continueButton());

  await expectRoute('TransferConfirmation');
  expect(await screen.findByText('Tidewater Savings 4821')).toBeOnTheScreen();
  expect(screen.getByText('$5,000.00')).toBeOnTheScreen();
});

test.each([
  ['first', 'bankProvisioning'],
  ['second', 'bankToShare'],
] as const)(
  "the only bank is proposed, although it is the %s account's and not active yet",
  async (_, as) => {
    const { user } = await renderApp({
      ...start,
      as,
      prepare: ({ investor }) =>
        investor(as).accounts.forEach(({ bankTrustline }) =>
          Object.assign(bankTrustline.bankAccount ?? {}, { state: 'PROVISIONING' }),
        ),
    });
    await screen.findByText(/^Tidewater Savings 4821 \(/);
    await user.press(continueButton());
    await expectRoute('TransferConfirmation');
  },
);

test('later news does not change the proposed account under a typed amount', async () => {
  const { user } = await renderApp({ ...start, as: 'seasoned' });
  await screen.findByText(/^Tidewater Savings 4821 \(/);
  const destination = () => screen.getByTestId('toDropdown');
  expect(destination()).toHaveTextContent('Investor Account');
  await user.type(screen.getByTestId('currencyInput'), '5');

  alterAnswers<AccountsQuery>('query Accounts(', ({ fetchUserByClient }) => {
    const [, auto] = fetchUserByClient?.myAccounts ?? [];
    Object.assign(auto?.summary?.allOpenInvestmentsSummary ?? {}, { amountCents: 900_000_000 });
  });
  await pullToRefresh();
  expect(destination()).toHaveTextContent('Investor Account');
});

test('a prefilled account that is no longer on offer counts as not chosen', async () => {
  const record = { amountCents: 4200, fromBankAccountId: 'unlinked', toBankAccountId: 'closed' };
  const { user } = await renderApp({
    ...start,
    as: 'funded',
    stored: { [STORED_FUNDS_TRANSFER_KEY]: record },
  });
  await screen.findByText('$42.00');
  await screen.findByRole('button', { name: 'Continue', busy: false });

  await user.press(continueButton());

  expect(await screen.findAllByText('Required.')).toHaveLength(2);
  expect(screen.queryByText(/cannot exceed/)).toBeNull();
  await expectRoute('TransferFunds');
});

test('outside a flow, a deposit over the allowance opens identity verification', async () => {
  const { user } = await renderApp({
    ...start,
    as: 'kycNotCompleted',
    params: { initialAmountCents: 500_001 },
  });
  await screen.findByText(/^Tidewater Savings 4821 \(/);

  await user.press(continueButton());

  await expectRoute('VerifyInfo');
});
