import { screen, waitFor } from '@testing-library/react-native';
import { STORED_PRODUCT_INVESTMENT_KEY } from '@/app/frame/storage/storageKeys';
import { keyValueStore } from '@/platform/key-value-store';
import { expectRoute } from '@/testing/renderApp';
import { renderOnboardingStep } from '@/testing/renderOnboardingStep';
import { findButton, untilLoaded } from '@/testing/screenQueries';
import { linkBank } from '../../../../local-backend/world/accounts.ts';

const STEP = 'OnboardingInvestmentAmount';

test("names the backend's minimum, and projects the chosen amount in the header", async () => {
  const { user } = await renderOnboardingStep(STEP, {
    prepare: ({ world }) => {
      world.configuration.investor_auto_minimum_first_transfer_amount_dollars = '250';
    },
  });
  expect(await screen.findByText('(Minimum first investment is $250)')).toBeOnTheScreen();
  await untilLoaded();

  await user.press(screen.getByRole('radio', { name: '$10,000' }));
  expect(await screen.findByText('$25,937.42')).toBeOnTheScreen();
});

test('stops when there is no bank to draw on', async () => {
  const { user } = await renderOnboardingStep(STEP);
  await untilLoaded();

  await user.press(screen.getByRole('button', { name: 'Continue' }));

  expect(await screen.findByText(/It appears there was an error/)).toBeOnTheScreen();
  expect(await keyValueStore.get(STORED_PRODUCT_INVESTMENT_KEY)).toBeNull();
});

test('leads on to the dashboard while nothing is on sale', async () => {
  const { user } = await renderOnboardingStep(STEP, {
    prepare: ({ world: { corbel } }) => void (corbel.soldCents = corbel.amountMaxInvestmentCents),
  });
  await untilLoaded();

  await user.press(screen.getByRole('button', { name: 'Continue' }));

  await expectRoute('Dashboard');
  expect(await screen.findByText(/is sold out for now/)).toBeOnTheScreen();
});

test.each(['BankAccountInfo', 'FundsTransferTargets'])(
  'with %s failed a press goes no further, and asks again for the next',
  async (operation) => {
    const { backend, user } = await renderOnboardingStep(STEP, {
      prepare({ investor, fail }) {
        investor('onboarding').accounts.forEach((account) => linkBank(account));
        fail(operation, 'dropped');
      },
    });
    const pressContinue = async () => {
      await screen.findByTestId('transferFundsScreen');
      await untilLoaded();
      await user.press(await findButton('Continue'));
    };
    await waitFor(() => expect(backend.requestsTo('FundsTransferTargets')).toHaveLength(1));
    backend.heal();

    await pressContinue();
    await screen.findByText(/^It appears there was an error/);
    await expectRoute(STEP);

    await pressContinue();
    await expectRoute('OnboardingInvestmentConfirmation');
    await untilLoaded();
  },
);
