import { screen } from '@testing-library/react-native';
import { NavigationState } from '@/app/vocabulary';
import { keyValueStore } from '@/platform/key-value-store';
import { standIns } from '@/platform/stand-ins/handle';
import { expectRoute, openScreen, renderApp } from '@/testing/renderApp';
import { findButton, untilLoaded } from '@/testing/screenQueries';
import { addSchedule } from '../../../../local-backend/world/schedules.ts';

/** Presses "Skip for now" while a schedule over the weekly allowance waits for the verification. */
async function skipDuring(kind: 'a new schedule' | "a schedule's change") {
  let id = '';
  const app = await renderApp({
    as: 'kycNotCompleted',
    prepare({ investor }) {
      const [account] = investor('kycNotCompleted').accounts;
      if (account) ({ id } = addSchedule(account, { amountCents: 600_000, interval: 'MONTHLY' }));
    },
  });
  const isNew = kind === 'a new schedule';
  await openScreen(
    'RecurringTransfers',
    isNew
      ? { initialAmountCents: 600_000 }
      : {
          transferActivityType: 'editRecurring',
          fundsTransferParams: { recurringTransferSchedule: { id } },
        },
  );
  await screen.findByTestId('roundUpSettingsScreen');
  await untilLoaded();
  if (isNew) {
    await app.user.press(screen.getByTestId('recurringFrequencyDropdown'));
    await app.user.press(await screen.findByRole('radio', { name: 'Weekly' }));
  }
  await app.user.press(await findButton('Continue'));
  await expectRoute('VerifyInfo');
  await openScreen('VerifyIdentityPending');
  await app.user.press(await findButton('Skip for now'));
  return app;
}

test('polls until the check has passed, and counts the completion', async () => {
  const { backend } = await renderApp({ as: 'kycPending', screen: 'VerifyIdentityPending' });
  await screen.findByText('Processing');
  backend.moveOn();

  await screen.findByText("You're ready to invest!");
  expect(JSON.stringify(standIns.calls).match(/kycCompleted/g)).toHaveLength(1);
});

test.each([
  ['a new schedule', /your funds transfer will be cancelled/],
  ["a schedule's change", /your recurring transfer will stay as it was/],
] as const)('skipping during %s says what is given up, and drops it', async (kind, text) => {
  const { user } = await skipDuring(kind);
  expect(await screen.findByText(text)).toBeOnTheScreen();
  await user.press(await findButton('Skip'));

  await expectRoute('Dashboard');
  expect(await keyValueStore.get('fundsTransferParamsKey')).toBeNull();
  expect(await keyValueStore.get('navigationStateKey')).toBe(NavigationState.SignedIn);
});

test("the check's outcome takes the question about skipping away", async () => {
  const { backend } = await skipDuring('a new schedule');
  await findButton('Skip');

  backend.investor('kycNotCompleted').kycState = 'ACTIVE_HAS_COMPLETED_KYC';
  await expectRoute('KycIdentityVerified');
  expect(screen.queryByRole('button', { name: 'Skip' })).toBeNull();
});

test.each([NavigationState.SignedIn, NavigationState.MoveFundsKYC])(
  'skipping asks nothing about a draft, and keeps it, while the state is "%s"',
  async (navigationStateKey) => {
    const { user } = await renderApp({
      as: 'kycPending',
      screen: 'VerifyIdentityPending',
      stored: { navigationStateKey, fundsTransferParamsKey: { amountCents: 600_000 } },
    });
    await user.press(await screen.findByRole('button', { name: 'Skip for now' }));

    await expectRoute('Dashboard');
    expect(await keyValueStore.get('fundsTransferParamsKey')).not.toBeNull();
  },
);
