import { DEMO_LOGINS, DEMO_PASSWORD } from '../local-backend/seeds/investors.ts';
import type { AppDriver } from './support/AppDriver.ts';
import { expect, test } from './support/journey.ts';
import { logIn, openLogIn } from './support/logIn.ts';

const FORCED_LOG_OUT = 'There was an error loading account info.';
/** Keeps the system's question about notifications from covering the page. */
const PUSH_ALLOWED = { pushPermission: 'granted' } as const;

const isSignedIn = (app: AppDriver) => app.page.evaluate(() => 'userJwtKey' in sessionStorage);

async function expectFirstRoute(app: AppDriver, name: string) {
  const routes = () => app.page.evaluate(() => JSON.stringify(standIns.navigation?.rootState()));
  await expect.poll(routes).toContain(`"name":"${name}"`);
  expect(await routes()).not.toContain('"name":"PostLoginLoading"');
}

test('a first start leads past a wrong password and a lock into a session that lasts', async ({
  app,
  backend,
}) => {
  await app.start({ withoutAppToken: true });
  await logIn(app, 'seasoned', 'Not-The-Password-1');
  await expect(app.text('Authentication error')).toBeVisible();
  await logIn(app, 'locked');
  await expect(app.text('There was an issue logging into your account.')).toBeVisible();
  await logIn(app, 'seasoned');
  await app.expectRoute('Dashboard');

  expect(backend.requestsTo('IssueApiConsumerJwt')).toMatchObject([{ credential: 'build' }]);
  expect(backend.requestsTo('IssueUserJwt').at(-1)?.credential).toBe('consumer');
  expect(backend.requestsTo('Accounts').at(-1)?.credential).toBe('user');
  await expect.poll(() => backend.investor('seasoned').affiliateEvents).toEqual(['LOGGED_IN']);

  await app.restart();
  await app.expectRoute('Dashboard');
});

test('biometrics set up with one log-in replace the password in the next', async ({
  app,
  backend,
}) => {
  await app.start({ standIns: PUSH_ALLOWED });
  await openLogIn(app);
  await app.page.getByRole('switch', { name: 'Enable Face ID' }).click();
  await logIn(app, 'seasoned');
  await app.choose('Recognised');
  await app.expectRoute('Dashboard');

  await app.page.getByRole('tab', { name: 'Profile' }).click();
  await app.button('Sign Out').click();
  await app.expectRoute('Landing');

  await openLogIn(app);
  await app.button('Use Face ID').click();
  await app.choose('Not recognised');
  await expect(app.text('Face ID authentication failed')).toBeVisible();
  await app.button('Use Face ID').click();
  await app.choose('Recognised');
  await app.expectRoute('Dashboard');

  const sent = backend.requestsTo('IssueUserJwt').at(-1)?.variables;
  expect(sent).toHaveProperty('input.credentials.signature');
  expect(sent).not.toHaveProperty('input.credentials.password');

  // After a session that the user did not end, the prompt comes up unasked.
  backend.fail('Accounts', { status: 401 });
  await app.page.reload();
  await expect.poll(() => isSignedIn(app)).toBe(false);
  await app.expectRoute('Landing');
  backend.heal();
  await openLogIn(app);
  await app.choose('Recognised');
  await app.expectRoute('Dashboard');
});

test('a forgotten password is reset for the address that was typed', async ({ app }) => {
  await app.start();
  await openLogIn(app);
  await app.page.getByTestId('emailOrMobileNumberInput').fill('nico@example.com');
  await app.page.getByRole('link', { name: 'Forgot Password?' }).click();

  await expect(app.page.getByTestId('emailInput')).toHaveValue('nico@example.com');
  await app.button('Send Link').click();
  await expect(app.text('Password reset email sent!')).toBeVisible();
});

test.describe('after the log-in', () => {
  for (const [key, route] of [
    ['kycInformationRequired', 'KycFlow'],
    ['kycDocumentationRequired', 'KycDocumentationRequiredFlow'],
    ['onboarding', 'OnboardingFlow'],
    ['unverifiedContact', 'ContactInformationVerification'],
  ] as const) {
    test(`${key} starts at ${route}, whatever link brought them`, async ({ app }) => {
      await app.start();
      await app.emit('link', 'https://example.com/settings/funds-transfer');
      await app.expectRoute('LogIn');
      await logIn(app, key);
      await expectFirstRoute(app, route);
    });
  }

  test('accounts that fail to load end the session, and the next log-in works', async ({
    app,
    backend,
  }) => {
    backend.fail('Accounts', { status: 500 });
    await app.start({ standIns: PUSH_ALLOWED });
    await logIn(app, 'seasoned');

    await expect(app.text(FORCED_LOG_OUT)).toBeVisible();
    await app.expectRoute('LogIn');
    await expect.poll(() => isSignedIn(app)).toBe(false);

    backend.heal();
    await logIn(app, 'newcomer');
    await app.expectRoute('Dashboard');
  });

  test('a newcomer with only another kind of account is turned away at once', async ({
    app,
    backend,
  }) => {
    const user = backend.investor('marlow');
    user.accounts = user.accounts.filter(({ type }) => type === 'INVESTOR_ZAZIV');
    user.isOnboarding = true;
    await app.start();
    await logIn(app, 'marlow');

    await expect(app.text(FORCED_LOG_OUT)).toBeVisible();
    await expect.poll(() => isSignedIn(app)).toBe(false);
    expect(JSON.stringify(await app.callsTo('errorReporter.error'))).toMatch(
      /login without an investor account/i,
    );
  });

  test('an outage ends no session while the user waits for its end', async ({
    app,
    backend,
    page,
  }) => {
    await page.clock.install();
    backend.fail('Accounts', { status: 503 });
    await app.launch({ as: 'seasoned', standIns: PUSH_ALLOWED });
    await app.expectRoute('MaintenanceMode');
    await page.clock.fastForward(40_000);

    backend.heal();
    await page.clock.fastForward(20_000);
    await app.expectRoute('Dashboard');
  });

  test('data that never comes ends the session', async ({ app, backend, page }) => {
    await page.clock.install();
    backend.hold('Accounts');
    await app.launch({ as: 'seasoned' });
    await app.expectRoute('PostLoginLoading');

    await expect(async () => {
      await page.clock.fastForward(30_000);
      expect(await app.callsTo('errorReporter.error')).toContainEqual(
        expect.arrayContaining([expect.stringMatching(/login timeout exceeded/i)]),
      );
    }).toPass();
    await expect(app.text(FORCED_LOG_OUT)).toBeVisible();
    backend.heal();
  });
});

test.describe('the staff screens', () => {
  async function tapLogoFiveTimes(app: AppDriver) {
    // Made inside the page, the taps are quick however slow the machine is.
    await app.page.getByLabel('Alderquay').evaluate((logo: HTMLElement) => {
      for (let tap = 0; tap < 5; tap += 1) logo.click();
    });
  }

  async function assumeIdentity(app: AppDriver, email: string) {
    await app.page.getByLabel('Email Address').fill(email);
    await app.page.getByTestId('passwordInput').fill(DEMO_PASSWORD);
    await app.page.getByLabel('User ID').fill('1');
    await app.button('Log In').click();
  }

  test('stay shut in a build for customers', async ({ app }) => {
    await app.start({ standIns: { settings: { BETA: '' } } });
    await tapLogoFiveTimes(app);
    await openLogIn(app);
    await app.button('Back').click();
    await app.expectRoute('Landing');
  });

  test('switch the host and assume an identity that stays out of chat and push', async ({
    app,
    backend,
    page,
  }) => {
    await app.start({ standIns: { settings: { BETA: 'true' } } });
    await tapLogoFiveTimes(app);

    await page.getByRole('radio', { name: 'production', exact: true }).click();
    await expect(app.text('no endpoint or token')).toBeVisible();
    await app.button('Dismiss message').click();
    await page.getByRole('radio', { name: 'local' }).click();
    await expect(page.getByRole('radio', { name: 'local' })).toBeChecked();
    await expect.poll(() => backend.requestsTo('IssueApiConsumerJwt')).toHaveLength(1);

    await app.button('Admin Login').click();
    await assumeIdentity(app, DEMO_LOGINS.newcomer.email);
    await expect(app.text('Not a member of staff.')).toBeVisible();
    await assumeIdentity(app, DEMO_LOGINS.staff.email);

    async function expectUnseenVisit() {
      await app.expectRoute('Dashboard');
      await expect.poll(() => app.callsTo('errorReporter.setPerson')).not.toEqual([]);
      expect(await app.callsTo('supportChat.logIn')).toEqual([]);
      expect(await app.callsTo('push.logIn')).toEqual([]);
    }
    await expectUnseenVisit();
    await app.restart();
    await expectUnseenVisit();
  });
});
