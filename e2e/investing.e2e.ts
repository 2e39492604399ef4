import type { Backend } from '../local-backend/createBackend.ts';
import { dayOf, daysAhead } from '../local-backend/world/calendar.ts';
import { cashCents } from '../local-backend/world/figures.ts';
import type { AppDriver } from './support/AppDriver.ts';
import { passIdentityVerification } from './support/identitySteps.ts';
import { expect, test } from './support/journey.ts';
import { pickDay, swipeTo } from './support/scheduleSteps.ts';

const option = (app: AppDriver, name: string | RegExp) =>
  app.page.getByRole('radio', { name, exact: true });

/** The field takes digits as cents. */
const typeCents = (app: AppDriver, cents: number) =>
  app.page.getByTestId('currencyInput').filter({ visible: true }).last().fill(String(cents));

async function continueTo(app: AppDriver, step: string) {
  await expect(app.button('Continue')).toHaveCount(1);
  await app.button('Continue').click();
  await app.expectRoute(step);
}

/** Leads through the first two steps with $1,000, until the bank shows as the source. */
async function configure(app: AppDriver) {
  await expect(option(app, /Corbel Portfolio/)).toBeChecked();
  await continueTo(app, 'InvestmentAmount');
  await option(app, '$1,000').click();
  await continueTo(app, 'InvestmentConfiguration');
  await expect(app.button(/^Pay with:, Tidewater Savings/)).toBeVisible();
}

/** The app forgets a finished investment a second after its success screen is closed. */
const expectDraftForgotten = (app: AppDriver) =>
  expect
    .poll(() => app.page.evaluate(() => localStorage.getItem('storedProductInvestment')))
    .toBeNull();

const cashOfFunded = (backend: Backend) =>
  backend.investor('funded').accounts.map((account) => cashCents(account));

test('a double tap and a step back from the success screen make one order', async ({
  app,
  backend,
}) => {
  await app.start({ as: 'funded', screen: 'InvestmentFlow' });
  await configure(app);
  await continueTo(app, 'InvestmentVerification');
  await app.button('Invest').last().dblclick();

  await expect(app.button(/\$1,000.*Refer and Earn/)).toBeVisible();
  await app.pressBackKey();
  await app.expectRoute('Dashboard');
  await app.pressBackKey();
  await app.expectRoute('Dashboard');

  expect(backend.requestsTo('CreateTransferLinkedInvestment')).toMatchObject([
    { variables: { input: { fundsTransfer: { amountCents: 100_000, targetSecurityId: '17' } } } },
  ]);
  expect(backend.investor('funded').accounts[0]?.investments).toHaveLength(1);
  expect(cashOfFunded(backend)).toEqual([250_000]);
  await expectDraftForgotten(app);
});

for (const timezoneId of ['America/Los_Angeles', 'Pacific/Auckland']) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId, locale: 'en-US' });

    test('a monthly investment starts on the day picked, and is edited from the list', async ({
      app,
      backend,
    }) => {
      const [firstDay, laterDay] = [dayOf(daysAhead(10)), dayOf(daysAhead(12))];
      const { schedules } = backend.investor('funded');
      await app.start({ as: 'funded', screen: 'InvestmentFlow' });
      await configure(app);
      await app.button(/^Frequency/).click();
      await option(app, 'Monthly').click();
      await pickDay(app, /^Starting on/, firstDay);
      await continueTo(app, 'InvestmentVerification');

      const longDay = { month: 'long', day: '2-digit', year: 'numeric', timeZone: 'UTC' } as const;
      await expect(app.text(new Date(firstDay).toLocaleDateString('en-US', longDay))).toBeVisible();
      await app.button('Invest').last().click();
      await app.button('Close').click();
      expect(schedules).toMatchObject([
        { amountCents: 100_000, interval: 'MONTHLY', scheduleStartOn: firstDay },
      ]);

      await app.expectRoute('Dashboard');
      await expectDraftForgotten(app);
      await app.open('TransfersAndInvestments');
      await swipeTo(app, app.page.getByTestId('recurringInvestmentSchedule0'), 'Edit');
      await app.expectRoute('RecurringInvestmentEdit');
      await typeCents(app, 999);
      await expect(app.text('Investment amount must be $10.00 or greater.')).toBeVisible();
      await typeCents(app, 7550);
      await pickDay(app, /^Starting on/, laterDay);

      backend.fail('UpdateRecurringFtLinkedInvestmentSchedule', 'dropped', { times: 1 });
      await app.button('Update').click();
      await expect(app.text('Something went wrong while updating')).toBeVisible();
      await app.button('Update').click();

      await expect(app.button(/\$75\.50.*Refer and Earn/)).toBeVisible();
      expect(schedules).toMatchObject([{ amountCents: 7550, scheduleStartOn: laterDay }]);
    });
  });
}

test('an own account pays up to its balance, and a refusal can be tried again', async ({
  app,
  backend,
}) => {
  await app.start({ as: 'funded', screen: 'InvestmentFlow' });
  await configure(app);
  await typeCents(app, 250_001);
  await app.button(/^Pay with/).click();
  await option(app, /\(\$2,500\.00\)$/).click();

  await expect(app.text('Amount exceeds account balance of $2,500.00')).toBeVisible();
  await expect(app.button(/^Frequency/)).toBeHidden();
  await continueTo(app, 'InvestmentConfiguration');
  await typeCents(app, 250_000);
  await continueTo(app, 'InvestmentVerification');

  backend.fail(
    'PurchaseInvestments',
    { payloadError: { detail: 'the offering is paused' } },
    { times: 1 },
  );
  await app.button('Invest').last().click();
  await expect(app.text('The offering is paused.')).toBeVisible();
  await app.button('Try Again').click();
  await app.expectRoute('InvestmentVerification');
  await app.button('Invest').last().click();

  await app.expectRoute('InvestmentSuccess');
  expect(cashOfFunded(backend)).toEqual([0]);
});

test('an amount over the weekly allowance leads through verification to the same summary', async ({
  app,
  backend,
}) => {
  backend.holdProgress();
  await app.start({ as: 'kycNotCompleted', screen: 'InvestmentFlow' });
  await configure(app);
  await typeCents(app, 600_000);
  await continueTo(app, 'VerifyInfo');
  await expect(app.button('Continue')).toHaveCount(1);
  await passIdentityVerification(app, backend);

  await app.expectRoute('InvestmentVerification');
  await expect(app.text('$6,000.00')).toBeVisible();
  await app.button('Invest').last().click();
  await app.button('Close').click();
  await app.expectRoute('Dashboard');
});

test('the product page describes the REIT while its flag is on', async ({ app }) => {
  await app.start({
    as: 'funded',
    screen: 'CorbelProductDetails',
    params: { showBottomChart: true },
  });

  await expect(app.text('66.40%')).toBeVisible();
  await expect(app.text(/Overview Metrics|Loan-to-Cost/)).toBeHidden();
  await app.button('Read More').click();
  await expect(app.text('incur a 0.25% quarterly fee.')).toBeVisible();

  await app.page.getByRole('link', { name: 'Help Center' }).click();
  await expect.poll(() => app.callsTo('supportChat.presentMessageComposer')).toHaveLength(1);
});

test('the product page describes the index while the flag is off', async ({ app }) => {
  await app.start({
    as: 'funded',
    screen: 'CorbelProductDetails',
    params: { showBottomChart: true },
    standIns: { flags: { EnableReitv2Investment: false } },
  });

  await expect(app.text('ranging between 9.0% - 10.5%.')).toBeVisible();
  await expect(app.page.getByTestId('corbelProductDetailsScreen')).toContainText(
    /Range58\.50% - 82\.00%.*\(Mo\)13.*LTV65\.00%/,
  );
  await app.button('Read More').click();
  await expect(app.text(/There is a \$\d+ minimum initial investment/)).toBeVisible();
  await app.button('Target Rate').click();
  await expect(app.text('Target Rate is based on historical performance')).toBeVisible();
});

test('disbursements come ten days to a page, and a failed page can be left', async ({
  app,
  backend,
}) => {
  const days = app.button(/^\w{3} \d{2}, \d{4}/);
  await app.start({ as: 'autoOnly', screen: 'CorbelDisbursementHistory' });
  await expect(days).toHaveCount(10);
  const newestDay = await days.first().innerText();
  await days.first().click();
  await expect(app.text('Gross Disbursement')).toBeVisible();

  backend.fail('DailyCorbelDisbursementGroupCollection', 'dropped', { times: 1 });
  await app.button('Next page').click();
  await expect(app.button(/Try Again/)).toBeVisible();
  await expect(days).toHaveCount(0);

  await app.button('Previous page').click();
  await expect(days.first()).toHaveText(newestDay, { useInnerText: true });
  await app.button('Next page').click();
  await expect(days.first()).not.toHaveText(newestDay, { useInnerText: true });
});
