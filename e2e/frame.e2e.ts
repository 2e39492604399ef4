import { DEMO_LOGINS } from '../local-backend/seeds/investors.ts';
import type { AppDriver } from './support/AppDriver.ts';
import { expect, test } from './support/journey.ts';
import { logIn } from './support/logIn.ts';

const TRANSFER_LINK = 'https://example.com/settings/funds-transfer';
const RUN_HISTORY_LINK = 'https://example.com/recent-investments?acc=INVESTOR_AUTO';
/** Keeps the system's question about notifications from covering the page. */
const PUSH_ALLOWED = { pushPermission: 'granted' } as const;

const tab = (app: AppDriver, name: string) => app.page.getByRole('tab', { name });
const tracked = async (app: AppDriver) =>
  (await app.callsTo('featureFlags.track')).map(([name]) => name);

test.describe('the end of a session', () => {
  const stored = { storedProductInvestment: { amountCents: 50_000 }, agreeTermsKey: 'true' };

  async function expectNothingInherited(app: AppDriver) {
    await app.expectRoute('Landing');
    const keys = await app.page.evaluate(() => Object.keys({ ...localStorage, ...sessionStorage }));
    expect(keys.join()).not.toMatch(/userJwt|ProductInvestment|agreeTerms|selectedAccountId/);
    for (const call of ['push.logOut', 'supportChat.logOut', 'errorReporter.clearPerson']) {
      expect(await app.callsTo(call)).toHaveLength(1);
    }
  }

  test('an expired token signs out', async ({ app, page }) => {
    await page.clock.install();
    await app.start({ as: 'seasoned', stored });
    // The answer to a request that leaves after the jump would show that the clock is ahead.
    await page.waitForLoadState('networkidle');
    await page.clock.setSystemTime(Date.now() + 365 * 24 * 3_600_000);
    await expectNothingInherited(app);
  });

  test('does not follow the log-in on a phone whose clock is ahead', async ({ app, page }) => {
    await page.clock.install({ time: Date.now() + 48 * 3_600_000 });
    await app.start({ standIns: PUSH_ALLOWED });
    await logIn(app, 'seasoned');
    await app.expectRoute('Dashboard');

    await page.clock.runFor(2_000);
    await app.expectRoute('Dashboard');
  });

  test('a 401 signs out, and the next user sees nothing of the last', async ({
    app,
    backend,
    page,
  }) => {
    await app.start({ as: 'seasoned', stored, standIns: PUSH_ALLOWED });
    await tab(app, 'Profile').click();
    await expect(app.text(DEMO_LOGINS.seasoned.email)).toBeVisible();

    backend.fail('Accounts', { status: 401 }, { times: 1 });
    await tab(app, 'Home').click();
    await expectNothingInherited(app);

    await logIn(app, 'newcomer');
    await app.expectRoute('Dashboard');
    await tab(app, 'Profile').click();
    await expect(app.text(DEMO_LOGINS.newcomer.email)).toBeVisible();
    await expect(page.getByText(DEMO_LOGINS.seasoned.email)).toHaveCount(0);
  });
});

test.describe('a link', () => {
  test('that came while signed out is followed after log-in, and so is a push tap', async ({
    app,
  }) => {
    await app.launch({ standIns: { ...PUSH_ALLOWED, initialLink: TRANSFER_LINK } });
    await app.expectRoute('LogIn');
    await logIn(app, 'seasoned');
    await app.expectRoute('TransferOptions');

    await app.emit('pushTap', RUN_HISTORY_LINK);
    await app.expectRoute('AutoInvestorAccountRunHistory');
    expect((await tracked(app)).filter((name) => /^sessionTriggered/i.test(String(name)))).toEqual([
      expect.stringMatching(/DeepLink$/),
      expect.stringMatching(/PushNotification$/),
    ]);

    await app.pressBackKey();
    await app.expectRoute('Dashboard');
  });

  for (const [as, link, route] of [
    ['seasoned', TRANSFER_LINK, 'TransferOptions'],
    ['seasoned', 'https://example.com/continue-registration/abc', 'Dashboard'],
    ['unverifiedContact', TRANSFER_LINK, 'ContactInformationVerification'],
  ] as const) {
    test(`that comes while the session loads leads ${as} to ${route}`, async ({ app, backend }) => {
      const answer = backend.hold('Accounts');
      await app.launch({ as, standIns: PUSH_ALLOWED });
      await app.expectRoute('PostLoginLoading');
      await app.emit('link', link);
      answer();
      await app.expectRoute(route);
    });
  }
});

test('an outage shows the maintenance screen until the probe is answered', async ({
  app,
  backend,
  page,
}) => {
  await page.clock.install();
  await app.start();
  backend.fail('IssueUserJwt', { status: 503 });
  await logIn(app, 'seasoned');
  await expect(app.text('Uh-Oh')).toBeVisible();

  const refusedProbe = page.waitForResponse((response) => response.status() === 503);
  await page.clock.fastForward(60_000);
  await (await refusedProbe).finished();
  await app.expectRoute('MaintenanceMode');

  backend.heal();
  await page.clock.fastForward(60_000);
  await app.expectRoute('LogIn');
  expect(backend.requestsTo('IssueUserJwt')).toHaveLength(3);
});

test('the update screen comes and goes with the minimum build', async ({ app }) => {
  await app.start({ as: 'seasoned', standIns: { ...PUSH_ALLOWED, buildNumber: '100' } });
  await app.setStandIns({ minimumBuildNumber: 101 });
  await app.button('Update Now').click();
  expect(await app.callsTo('links.open')).toEqual([[expect.stringContaining('ios')]]);

  await app.setStandIns({ minimumBuildNumber: 100 });
  await expect(tab(app, 'Home')).toBeVisible();
});

test('the Transfer tab opens a sheet, and leaves the bar with its flag', async ({ app, page }) => {
  await app.start({ as: 'seasoned', standIns: PUSH_ALLOWED });
  await tab(app, 'Profile').click();

  await tab(app, 'Transfer').click();
  await tab(app, 'Transfer').click();
  await expect(tab(app, 'Transfer')).toHaveAttribute('aria-selected', 'true');
  await app.button('Close').click();
  await expect(page.getByTestId('moveMoneyPathButton')).toBeHidden();
  await expect(tab(app, 'Profile')).toHaveAttribute('aria-selected', 'true');

  await tab(app, 'Transfer').click();
  await app.pressBackKey();
  // The sheet is still sinking.
  await app.pressBackKey();
  await expect(page.getByTestId('moveMoneyPathButton')).toBeHidden();
  await app.expectRoute('TabProfileMenu');

  await tab(app, 'Transfer').click();
  await page.getByTestId('moveMoneyPathButton').click();
  await app.expectRoute('MoveFundsInitiation');
  await app.pressBackKey();
  await app.expectRoute('TabProfileMenu');

  await app.setStandIns({ flags: { ShowTransfersTabInTabBar: false } });
  await expect(page.getByRole('tab')).toHaveText(['Home', 'Profile']);
  await expect(tab(app, 'Profile')).toHaveAttribute('aria-selected', 'true');
});

test.describe('notifications', () => {
  const settings = { ENV: 'local' };

  test('the banner subscribes, and the device remembers its answer', async ({ app, backend }) => {
    await app.start({ as: 'newcomer', screen: 'AccountTransactions', standIns: { settings } });
    await app.button('Yes, Notify Me').click();
    await app.choose('Allow');

    await expect(app.button('Yes, Notify Me')).toBeHidden();
    await expect
      .poll(() => backend.investor('newcomer').pushConfiguration)
      .toMatchObject({ subscribedToNews: true, subscribedToMilestones: true });
    await expect
      .poll(async () => (await tracked(app)).filter((name) => /Tapped|Accepted/.test(String(name))))
      .toEqual([
        'pushNotificationBannerTapped',
        'pushNotificationPromptAccepted',
        'pushNotificationDeviceAccepted',
      ]);

    await app.restart();
    expect(await tracked(app)).toContain('pushNotificationsEnabled');
  });

  test('without the banner flag a modal asks, once', async ({ app }) => {
    const flags = { ShouldUserSeePushNotificationBanner: false };
    await app.start({
      as: 'newcomer',
      screen: 'AccountTransactions',
      standIns: { settings, flags },
    });
    await app.text('Maybe Later').click();
    await expect(app.text('Get Account Updates')).toBeHidden();

    await app.open('Earnings');
    await app.expectRoute('Earnings');
    await expect(app.text('Yes, Notify Me')).toBeHidden();
    expect(await app.callsTo('push.requestPermission')).toEqual([]);
  });

  test('a subscriber who blocked them is led to the settings, after the first page', async ({
    app,
    backend,
  }) => {
    const answer = backend.hold('ContactInformationVerified');
    await app.launch({ as: 'seasoned', standIns: { settings, pushPermission: 'denied' } });
    await expect.poll(() => app.callsTo('featureFlags.identify')).not.toEqual([]);
    expect(await app.currentRoute()).toBe('PostLoginLoading');

    answer();
    await app.expectRoute('SystemSettings');
    await app.pressBackKey();
    await app.expectRoute('Dashboard');
  });
});

test('a wide window shows the app at phone size', async ({ app, page }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await app.launch();

  const phone = page.frameLocator('iframe');
  await phone.getByRole('button', { name: 'Log In to Your Account' }).click();
  await expect(phone.getByLabel('Email Address')).toBeVisible();
  expect((await phone.owner().boundingBox())?.width).toBe(390);
});
