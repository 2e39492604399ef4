import { dayOf } from '../local-backend/world/calendar.ts';
import {
  clearedCents,
  investmentsOf,
  moneyAtWorkCents,
  repaymentsOf,
  sum,
} from '../local-backend/world/figures.ts';
import { found } from '../local-backend/world/refuse.ts';
import type { Account } from '../local-backend/world/types.ts';
import type { AppDriver } from './support/AppDriver.ts';
import { expect, test } from './support/journey.ts';
import { money } from './support/money.ts';
import { swipeTo } from './support/scheduleSteps.ts';

const standIns = { pushPermission: 'granted' } as const;

const shown = ({ page }: AppDriver, testID: string) =>
  page.getByTestId(testID).filter({ visible: true });

const loanCents = (account: Account) => moneyAtWorkCents(investmentsOf([account], ['LOAN']));

async function cancelTodaysPurchase(app: AppDriver) {
  await shown(app, 'investmentDay').first().click();
  await swipeTo(app, shown(app, 'cancellableInvestment'), 'Cancel');
  await app.button('Yes, Cancel').click();
  await expect(app.text('Investment cancelled')).toBeVisible();
  await expect(shown(app, 'cancellableInvestment')).toHaveCount(0);
}

async function expectLoanPortfolio(app: AppDriver, account: Account) {
  const page = shown(app, 'LroPortfolio');
  await expect(page.getByTestId('Money at Work')).toContainText(money(loanCents(account)));
  await expect(page.getByTestId('Available to Invest')).toContainText(money(clearedCents(account)));
  await expect(page.getByTestId('Account Value')).toContainText(
    money(loanCents(account) + clearedCents(account)),
  );
}

test('the loan screens agree with the home dashboard, before and after a cancellation', async ({
  app,
  backend,
}) => {
  backend.holdProgress();
  const account = found(backend.investor('seasoned').accounts[0], 'Account');
  const before = loanCents(account);
  await app.start({ as: 'seasoned', standIns, stored: { selectedAccountIdKey: account.id } });

  await expect(app.button(/^LROs/)).toContainText(money(before));
  await app.button(/^LROs/).click();
  const dashboard = shown(app, 'LroDashboard');
  await expect(dashboard.getByRole('button', { name: money(before) })).toBeVisible();
  await expect(dashboard.getByTestId('Money at Work')).toContainText(money(before));

  await app.button('Money at Work').click();
  await expectLoanPortfolio(app, account);
  await expect(shown(app, 'investmentDay')).toHaveCount(5);

  await app.button('View All').click();
  await app.expectRoute('LroInvestmentHistory');
  await expect(shown(app, 'investmentDay')).toHaveCount(25);
  await cancelTodaysPurchase(app);
  expect(loanCents(account)).toBe(before - 10_000);

  await app.button(/back/i).click();
  await expectLoanPortfolio(app, account);
  await app.button(/back/i).click();
  await expect(dashboard.getByTestId('Money at Work')).toContainText(money(before - 10_000));

  await app.button('LRO Summary').click();
  const day = shown(app, 'investmentDay').first();
  await day.click();
  await day.getByTestId('investment').first().click();
  await app.expectRoute('PropertyDetails');
});

test('too little cash to invest is said on the loan dashboard, until it is dismissed', async ({
  app,
  backend,
}) => {
  const account = found(backend.investor('funded').accounts[0], 'Account');
  found(account.ledger[0], 'Deposit').cents = 999;
  await app.start({ as: 'funded', standIns, screen: 'LroDashboard' });
  const dashboard = shown(app, 'LroDashboard');
  await expect(dashboard.getByText('You have no repayments at this time.')).toBeVisible();
  await expect(dashboard.getByTestId('moneyOverTimeChart')).toHaveCount(0);

  await dashboard.getByTestId('investButton0').click();
  const notice = app.button(/Minimum investing amount is \$10/);
  await notice.click();
  await expect(notice).toHaveCount(0);
});

test('a night away keeps the chosen range, and asks for the new day', async ({
  app,
  backend,
  page,
}) => {
  const lookBacks = () =>
    backend.requestsTo('DisbursementsOverTime').map(({ variables }) => variables.weekLookbackDays);
  const yesterdayEvening = new Date(new Date().setHours(20, 0, 0, 0) - 24 * 3_600_000);
  await page.clock.install({ time: yesterdayEvening });
  await app.start({ as: 'seasoned', standIns, screen: 'LroDashboard' });
  const month = page.getByTestId('moneyOverTimeChart').last().getByRole('radio', { name: '1M' });
  await month.click();
  await expect.poll(lookBacks).toHaveLength(1);
  const [before] = lookBacks();

  await page.clock.fastForward('12:00:00');
  backend.hold('MultiAccountInvestorActivitySummary');
  await app.emit('appState', 'active');
  await expect.poll(() => lookBacks().at(-1)).not.toBe(before);
  await expect(month).toBeChecked();
});

test('the loan dashboard stands still as its chart appears and as it refreshes', async ({
  app,
  backend,
  page,
}) => {
  const releaseChart = backend.hold('MultiAccountInvestorActivitySummary');
  await app.start({ as: 'seasoned', standIns, screen: 'LroDashboard' });
  const dashboard = shown(app, 'LroDashboard');
  await expect(dashboard.getByText('LRO Summary')).toBeVisible();
  const places = await dashboard.getByText('Available to Invest').evaluateHandle((element) => {
    const seen = new Set<number>();
    const look = () => {
      seen.add(element.getBoundingClientRect().y);
      requestAnimationFrame(look);
    };
    look();
    return seen;
  });

  releaseChart();
  await expect(dashboard.getByRole('radio', { name: '1M' })).toBeVisible();

  const releaseAccounts = backend.hold('Accounts');
  await dashboard.getByRole('heading', { name: 'LROs' }).hover();
  await page.mouse.down();
  await page.mouse.move(200, 400);
  await page.mouse.up();
  await expect(dashboard.getByLabel('Refreshing')).toBeVisible();
  releaseAccounts();
  await expect(dashboard.getByLabel('Refreshing')).toBeHidden();

  expect(await places.evaluate((seen) => [...seen])).toHaveLength(1);
});

for (const screen of ['Portfolio', 'LroPortfolio']) {
  test(`the info button of ${screen} keeps clear of its neighbour`, async ({ app, page }) => {
    // As little room as large text leaves.
    await page.setViewportSize({ width: 250, height: 844 });
    await app.start({ as: 'seasoned', standIns, screen });
    await shown(app, screen).getByRole('button', { name: 'More information' }).click();
    await app.expectRoute('TooltipModal');
  });
}

for (const timezoneId of ['Pacific/Auckland', 'America/Los_Angeles']) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test('an investor with only the Corbel Portfolio reaches its history and disbursements', async ({
      app,
      backend,
    }) => {
      backend.holdProgress();
      const account = found(backend.investor('corbelOnly').accounts[0], 'Account');
      const balance = () => money(moneyAtWorkCents(account.investments));
      const paidCents = sum(repaymentsOf(account.investments), ({ cents }) => cents);
      await app.start({ as: 'corbelOnly', standIns });

      const productRow = app.button(/^Corbel Portfolio/);
      await expect(productRow).toContainText(balance());
      await productRow.click();
      const dashboard = shown(app, 'IndexDashboard');
      await expect(dashboard.getByText(balance())).toBeVisible();
      await expect(dashboard.getByTestId('Total Disbursed')).toContainText(money(paidCents));
      await dashboard.getByRole('radio', { name: 'This Week' }).click();
      await expect(dashboard.getByTestId('Total Disbursed')).not.toContainText(money(paidCents));
      expect(backend.requestsTo('DisbursementsSummary')).toHaveLength(1);

      await app.button('Money at Work').click();
      const newest = found(account.investments.at(-1), 'Investment');
      const [year, month, day] = dayOf(newest.purchasedAt).split('-');
      await expect(shown(app, 'investmentDay').first()).toContainText(`${month}/${day}/${year}`);
      await cancelTodaysPurchase(app);
      await app.button(/next/i).click();
      await expect(shown(app, 'investmentDay')).toHaveCount(account.investments.length - 10);

      await app.button(/back/i).click();
      await expect(dashboard.getByText(balance())).toBeVisible();
      await app.button('Disbursements').click();
      await app.expectRoute('CorbelDisbursementHistory');
    });
  });
}
