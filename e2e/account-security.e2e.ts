import { DEMO_CODE, DEMO_LOGINS, DEMO_PASSWORD } from '../local-backend/seeds/investors.ts';
import type { AppDriver } from './support/AppDriver.ts';
import { expect, test } from './support/journey.ts';
import { logIn, openLogIn } from './support/logIn.ts';

const WRONG_CODE = '135791';

const codeField = (app: AppDriver) => app.page.getByRole('textbox', { name: 'Verification code' });
const enterCode = (app: AppDriver, code: string) => codeField(app).fill(app.secret(code));

async function logInUpToMfa(app: AppDriver, { withFaceId = false } = {}) {
  await app.start({ standIns: { biometricSensor: 'FaceID' } });
  await openLogIn(app);
  if (withFaceId) await app.page.getByRole('switch').click();
  await logIn(app, 'mfa');
  await expect(app.text(/We sent a code to \(\*\*\*\) \*\*\* - \*\d{3}\./)).toBeVisible();
}

test('MFA: a wrong code, the other channel, an expired attempt, then success', async ({
  app,
  backend,
}) => {
  await logInUpToMfa(app);
  expect(
    await app.page.evaluate(() => JSON.stringify(standIns.navigation?.rootState())),
  ).not.toContain(DEMO_PASSWORD);

  await enterCode(app, WRONG_CODE);
  await expect(app.text('MFA code incorrect')).toBeVisible();
  await expect(codeField(app)).toHaveValue(WRONG_CODE);
  await app.page.getByTestId('snackbar-close-button').click();

  await app.button('Email my code instead').click();
  await expect(app.text('MFA code sent')).toBeVisible();
  await expect(app.text('We sent a code to m***@example.com.')).toBeVisible();

  for (const attempt of backend.investor('mfa').mfaAttempts) attempt.createdAt = new Date(0);
  await enterCode(app, DEMO_CODE);
  await expect(app.text("We've sent a new code.")).toBeVisible();
  expect(backend.requestsTo('IssueUserJwt')).toHaveLength(2);
  await app.button('Try Again').click();
  await expect(app.text('Check Your Text Messages')).toBeVisible();
  await expect(codeField(app)).toHaveValue('');

  const releaseAccounts = backend.hold('Accounts');
  await enterCode(app, DEMO_CODE);
  await app.expectRoute('PostLoginLoading');
  await expect(codeField(app)).toHaveValue(DEMO_CODE);
  releaseAccounts();
  await app.expectRoute('Dashboard');
});

test('MFA: the biometric set-up follows the code', async ({ app, backend }) => {
  await logInUpToMfa(app, { withFaceId: true });
  await enterCode(app, DEMO_CODE);
  await app.choose('Recognised');

  await app.expectRoute('Dashboard');
  expect(backend.requestsTo('RegisterSignatureAuthenticationKey')).toMatchObject([
    { credential: 'user' },
  ]);
});

test('MFA: cancelling the biometric set-up ends signed out', async ({ app }) => {
  await logInUpToMfa(app, { withFaceId: true });
  await enterCode(app, DEMO_CODE);
  await app.choose('Cancel');

  await expect(app.text('Biometric registration canceled.')).toBeVisible();
  await app.expectRoute('LogIn');
  expect(await app.page.evaluate(() => 'userJwtKey' in sessionStorage)).toBe(false);
});

test('an unverified user is held until the code is right, and then gets the tabs', async ({
  app,
}) => {
  await app.start({ as: 'unverifiedContact' });
  await expect(app.text(`check your email ${DEMO_LOGINS.unverifiedContact.email}`)).toBeVisible();

  await app.button('Close').click();
  await expect(app.text('Are you sure you want to sign out?')).toBeVisible();
  await app.button('Cancel').click();

  await app.button(/Resend Code/).click();
  await expect(app.text('Verification email resent')).toBeVisible();
  await app.page.getByTestId('snackbar-close-button').click();

  await enterCode(app, WRONG_CODE);
  await expect(app.text('Your verification code is invalid')).toBeVisible();
  await app.page.getByTestId('snackbar-close-button').click();

  await enterCode(app, DEMO_CODE);
  await expect(app.text('Email verified')).toBeVisible();
  await app.expectRoute('Dashboard');
});

test('an unverified user may sign out instead', async ({ app }) => {
  await app.start({ as: 'unverifiedContact' });
  await app.button('Close').click();
  await app.button('Sign out').click();
  await app.expectRoute('Landing');
});
