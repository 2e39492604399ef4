import { cashCents } from '../local-backend/world/figures.ts';
import { expect, test } from './support/journey.ts';
import { swipeTo } from './support/scheduleSteps.ts';

const PURCHASE = 'SchedulePredefinedInvestmentStrategy';

test('loans are bought by strategy, once, and only with both consents', async ({
  app,
  backend,
  page,
}) => {
  await app.start({
    as: 'funded',
    screen: 'ChooseAmount',
    params: { availableBalanceCents: 250_000 },
  });
  await page.getByTestId('investInput').fill('120000');
  await app.button('Continue').click();
  await app.button('Select Moderate').click();
  await expect(app.text('Moderate: Grades B, C, D, E')).toBeVisible();

  await page.getByTestId('authorizeTermsCheckbox-unchecked').click();
  await page.getByTestId('investButton').click();
  await expect(app.text('To invest, you must read')).toBeVisible();
  await app.button('Close').click();
  expect(backend.requestsTo(PURCHASE)).toEqual([]);

  await page.getByTestId('agreeTermsCheckbox-unchecked').click();
  await page.getByTestId('investButton').dblclick();
  await expect(app.text('You have successfully invested $1200 into Alderquay LROs!')).toBeVisible();
  await app.button('Done').click();
  await app.expectRoute('Dashboard');

  expect(backend.requestsTo(PURCHASE)).toMatchObject([
    { variables: { input: { strategy: 'MODERATE', amountCents: 120_000 } } },
  ]);
  expect(backend.investor('funded').accounts.map((account) => cashCents(account))).toEqual([
    130_000,
  ]);

  await app.open('ChooseAmount', { availableBalanceCents: 130_000 });
  await app.button('Continue').click();
  await expect(page.getByRole('group', { name: 'Moderate' })).toBeInViewport({ ratio: 0.7 });
});

test('a cash target is refused, guarded as unsaved, and then saved', async ({
  app,
  backend,
  page,
}) => {
  const config = backend.investor('autoPaused').accounts[0]?.autoInvestorAccountConfig;
  await app.start({ as: 'autoPaused', screen: 'AQ3Settings' });
  await expect(app.text('$40.00')).toBeVisible();
  await page.getByRole('switch', { name: 'Auto Invest' }).click();
  await expect.poll(() => config?.paused).toBe(false);
  await expect(page.getByTestId('screenBusy')).toBeHidden();

  backend.fail(
    'SetAutoInvestorAccountConfig',
    { payloadError: { detail: 'target too high' } },
    { times: 1 },
  );
  await page.getByLabel('Passive Income').fill('7500');
  await app.button('Save').click();
  await expect(app.text('Target too high.')).toBeVisible();
  await expect(app.text('Settings saved successfully')).toBeHidden();
  await app.button('Try Again').click();
  await app.expectRoute('AQ3Settings');

  await app.pressBackKey();
  await expect(app.text('Your changes have not been saved.')).toBeVisible();
  await app.button('Close').click();
  await app.button('Save').click();
  await expect(app.text('Settings saved successfully')).toBeVisible();
  expect(config).toMatchObject({ cashTarget: 7500, paused: false });

  await app.pressBackKey();
  await app.expectRoute('Dashboard');
});

test('a link opens the run history, where a pending run is cancelled', async ({
  app,
  backend,
  page,
}) => {
  const account = backend
    .investor('seasoned')
    .accounts.find(({ type }) => type === 'INVESTOR_AUTO');
  const id = account?.runs.at(-1)?.id;
  await app.start({ as: 'seasoned', standIns: { pushPermission: 'granted' } });
  await app.emit('link', 'https://example.com/recent-investments?acc=INVESTOR_AUTO');
  const runs = page.getByTestId('accountRun');
  await expect(runs).toHaveCount(10);
  await expect(page.getByTestId('cancellableStrip')).toHaveCount(1);

  await swipeTo(app, runs.first(), 'Cancel');
  await app.button('Yes, Cancel').dblclick();
  await expect(app.text('Investment cancelled')).toBeVisible();
  await expect(runs.first()).not.toContainText('$50.00');
  expect(backend.requestsTo('CancelAutoInvestorAccountRun')).toMatchObject([
    { variables: { input: { id } } },
  ]);
  expect(account?.autoInvestorAccountConfig?.paused).toBe(true);
});

test("a run's Corbel line opens the product page, and older runs are a page away", async ({
  app,
  page,
}) => {
  const runs = page.getByTestId('accountRun');
  await app.start({
    as: 'autoOnly',
    screen: 'AutoInvestorAccountRunHistory',
    standIns: { pushPermission: 'granted' },
  });
  const newestRun = await runs.first().innerText();
  await runs.nth(1).click();
  await app.button(/^Corbel Portfolio/).click();
  await app.expectRoute('CorbelProductDetails');

  await app.button('Close').click();
  await app.button('Next page').click();
  await expect(app.button('Previous page')).toBeEnabled();
  await expect(runs.first()).not.toHaveText(newestRun, { useInnerText: true });
});
