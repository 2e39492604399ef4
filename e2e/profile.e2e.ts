import { DEMO_CODE, DEMO_PASSWORD } from '../local-backend/seeds/investors.ts';
import type { AppStart } from '../src/testing/AppStart.ts';
import type { AppDriver } from './support/AppDriver.ts';
import { expect, test } from './support/journey.ts';
import { logIn } from './support/logIn.ts';

const NEW_PASSWORD = 'Quiet-Estuary-97#';

const field = (app: AppDriver, name: string) =>
  app.page.getByRole('textbox', { name, exact: true });
const enterCode = (app: AppDriver) => field(app, 'Verification code').fill(app.secret(DEMO_CODE));

async function openFromMenu(app: AppDriver, row: string, start: AppStart = {}) {
  await app.start({
    as: 'seasoned',
    screen: 'TabProfileMenu',
    ...start,
    standIns: { pushPermission: 'granted', ...start.standIns },
  });
  await app.button(row).click();
}

async function expectSnackbar(app: AppDriver, text: string) {
  await expect(app.text(text)).toBeVisible();
  await app.page.getByTestId('snackbar-close-button').click();
}

test('a new name is saved and shown, and unsaved edits are not lost unasked', async ({ app }) => {
  await openFromMenu(app, 'Profile Information');
  await field(app, 'First Name').fill('Wren');
  await app.button('Save').click();
  await expectSnackbar(app, 'Successfully Saved');
  await expect(app.button('Save')).toBeHidden();

  await field(app, 'First Name').fill('Nobody');
  await app.pressBackKey();
  await expect(app.text('Your changes have not been saved.')).toBeVisible();
  await app.button('Close').click();
  await expect(field(app, 'First Name')).toHaveValue('Nobody');

  await app.button('Back').click();
  await app.button('Leave').click();
  await app.expectRoute('TabProfileMenu');
  await expect(app.page.getByRole('heading', { name: /^Wren / })).toBeVisible();
});

test('a new e-mail address has to be verified', async ({ app, backend }) => {
  await openFromMenu(app, 'Profile Information');
  await field(app, 'Email').fill('wren@example.com');
  await app.button('Save').click();

  await expect(app.text('check your email wren@example.com')).toBeVisible();
  await enterCode(app);
  await app.expectRoute('Dashboard');
  expect(backend.investor('seasoned')).toMatchObject({
    email: 'wren@example.com',
    emailVerified: true,
  });
});

test('moving abroad drops the state and zip code, and moving back restores them', async ({
  app,
  backend,
}) => {
  async function chooseCountry(name: string) {
    await app.button(/^Country/).click();
    await app.page.getByRole('radio', { name, exact: true }).waitFor({ state: 'attached' });
    await app.page.getByRole('radio', { name, exact: true }).click();
  }
  await openFromMenu(app, 'Profile Information');

  await chooseCountry('Albania');
  await expect(field(app, 'Zip Code')).toBeHidden();
  await chooseCountry('United States');
  await expect(field(app, 'Zip Code')).toHaveValue('23220');
  await expect(app.button('Save')).toBeHidden();

  await chooseCountry('Albania');
  await app.button('Save').click();
  await expect(app.text('Successfully Saved')).toBeVisible();
  expect(backend.investor('seasoned').address).toMatchObject({
    address1: '48 Wharf Street',
    state: null,
    zipcode: '00000',
    countryIsoCode: 'AL',
  });
});

test('turn MFA on, change the password through it, and log in with the new one', async ({
  app,
}) => {
  await openFromMenu(app, 'Security');
  await app.page.getByTestId('mfaButton').click();
  await enterCode(app);
  await expectSnackbar(app, 'MFA enabled');
  await expect(app.text('Multi-Factor Authentication | Active')).toBeVisible();

  await app.button('Reset').click();
  await app.page.getByTestId('oldPasswordInput').fill(DEMO_PASSWORD);
  await app.page.getByTestId('newPasswordInput').fill(app.secret(NEW_PASSWORD));
  await expect(app.text('Strong')).toBeVisible();
  await app.button('Save').click();
  await app.expectRoute('MfaVerification');
  expect(
    await app.page.evaluate(() => JSON.stringify(standIns.navigation?.rootState())),
  ).not.toContain(NEW_PASSWORD);
  await enterCode(app);
  await expectSnackbar(app, 'Password successfully updated');
  await app.expectRoute('Security');

  await app.open('TabProfileMenu');
  await app.button('Sign Out').click();
  await app.expectRoute('Landing');
  await logIn(app, 'seasoned', NEW_PASSWORD);
  await enterCode(app);
  await app.expectRoute('Dashboard');
});

test('a new phone number passes MFA on the old one, which turns MFA off', async ({ app }) => {
  await openFromMenu(app, 'Security', { as: 'mfa' });
  await app.button(/^Mobile Phone Number/).click();
  await expect(app.text('Editing your mobile phone number will disable MFA.')).toBeVisible();
  await app.button('OK').click();

  await field(app, 'Phone number').fill('8045550199');
  await app.button('Save Changes').click();
  await enterCode(app);

  await app.expectRoute('Security');
  await expect(app.text('8045550199')).toBeVisible();
  await expect(app.text('Multi-Factor Authentication | Inactive')).toBeVisible();
});

test('biometric log-in is turned on, and does not start by itself after signing out', async ({
  app,
}) => {
  await openFromMenu(app, 'Security', { standIns: { biometricSensor: 'FaceID' } });
  await app.page.getByTestId('biometricButton').click();
  await app.choose('Recognised');
  const isAutomatic = () =>
    app.page.evaluate(() => localStorage.getItem('automaticallyLogInWithBiometrics'));
  await expect(app.text('Face ID | Active')).toBeVisible();
  await expect.poll(isAutomatic).toBe('true');

  await app.button('Back').click();
  await app.button('Sign Out').click();
  await app.expectRoute('Landing');
  expect(await isAutomatic()).toBe('false');
});

test('a notification switched on while they are blocked leads to the settings', async ({
  app,
  backend,
}) => {
  await openFromMenu(app, 'Manage Push Notifications', {
    as: 'mfa',
    standIns: { pushPermission: 'denied', settings: { ENV: 'local' } },
  });
  await app.page.getByRole('switch', { name: 'Alerts' }).click();

  await app.button('Take Me to Settings').click();
  await app.expectRoute('Dashboard');
  expect(await app.callsTo('links.openSystemSettings')).toHaveLength(1);
  expect(backend.investor('mfa').pushConfiguration).toMatchObject({
    subscribedToErrors: true,
    subscribedToNews: false,
  });
});

test('each link of the legal notice opens its own document', async ({ app }) => {
  await openFromMenu(app, 'Legal Notice');
  const links = app.page.getByRole('link').filter({ visible: true });
  await expect(links).toHaveCount(6);

  // The inline link wraps, so the middle of its box may hold plain text.
  for (const link of await links.all()) await link.dispatchEvent('click');

  expect(new Set((await app.callsTo('links.open')).flat()).size).toBe(6);
});
