import { screen } from '@testing-library/react-native';
import { standIns } from '@/platform/stand-ins/handle';
import { expectRoute, renderApp } from '@/testing/renderApp';
import { deposit } from '../../../../local-backend/world/ledger.ts';
import { found } from '../../../../local-backend/world/refuse.ts';

test.each([
  { CanInvestPendingFunds: false, cents: 250_000 },
  { CanInvestPendingFunds: true, cents: 280_000 },
])('a deposit on its way can be invested: $CanInvestPendingFunds', async ({ cents, ...flags }) => {
  const { user } = await renderApp({
    as: 'funded',
    standIns: { flags },
    prepare(backend) {
      backend.holdProgress();
      deposit(found(backend.investor('funded').accounts[0], 'Account'), 30_000);
    },
  });

  await user.press(await screen.findByRole('button', { name: 'Invest' }));

  await expectRoute('ChooseAmount');
  expect(JSON.stringify(standIns.navigation?.rootState())).toContain(
    `"availableBalanceCents":${cents}`,
  );
});
