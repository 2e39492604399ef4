import { DEMO_CODE } from '../local-backend/seeds/demoSecrets.ts';
import { found } from '../local-backend/world/refuse.ts';
import type { AppDriver } from './support/AppDriver.ts';
import { expect, test } from './support/journey.ts';
import {
  chooseFirstAmount,
  completeOnboarding,
  confirmImpatiently,
  continueButton,
  leaveForDashboard,
  ORDER,
  reachFirstAmount,
} from './support/onboardingSteps.ts';

const FIND_OR_CREATE = 'FindOrCreateOrphanedContactInformationVerification';
const REGISTER = 'RegisterOnboardingUser';
const EMAIL = 'maya.okafor@example.com';
const PASSWORD = 'Tide-pool-Compass-7';

const field = (app: AppDriver, name: string) => app.page.getByTestId(`${name}Input`).last();
const openSignUp = (app: AppDriver) => app.button('Get a Free Account').click();

async function timesTracked(app: AppDriver, event: string) {
  const calls = await app.callsTo('featureFlags.track');
  return calls.filter(([name]) => name === event).length;
}

async function enterCode(app: AppDriver) {
  await app.expectRoute('SignUpContactInformationVerification');
  await app.page.getByLabel('Verification code').fill(app.secret(DEMO_CODE));
  await app.expectRoute('SignUpCreateAccount');
}

async function fillAccount(app: AppDriver) {
  await app.expectRoute('SignUpCreateAccount');
  await field(app, 'name').fill('Maya Okafor');
  await field(app, 'password').fill(app.secret(PASSWORD));
}

test('a visitor goes from the landing screen to a first investment, each request sent once', async ({
  app,
  backend,
}) => {
  await app.start({ withoutAppToken: true });
  await openSignUp(app);
  await field(app, 'email').fill(EMAIL);
  await continueButton(app).dblclick();
  await expect(app.text(`check your email ${EMAIL}`)).toBeVisible();
  app.secret(found(backend.world.contactVerifications[0], 'Verification').secureToken);
  await enterCode(app);
  await expect(app.page.getByTestId('signUpCreateAccountScreen')).not.toContainText(
    'Email Address',
  );

  await fillAccount(app);
  await expect(app.text('Strong')).toBeVisible();
  const answerRegistration = backend.hold(REGISTER);
  await continueButton(app).dblclick();
  await expect.poll(() => backend.requestsTo(REGISTER)).toHaveLength(1);
  await app.pressBackKey();
  await app.expectRoute('SignUpCreateAccount');
  answerRegistration();

  await reachFirstAmount(app);
  await chooseFirstAmount(app, '$2,500');
  await confirmImpatiently(app, backend);
  await leaveForDashboard(app);

  await expect(app.page.getByTestId('totalPortfolioValue')).toHaveText('$2,500.00');
  for (const operation of [FIND_OR_CREATE, REGISTER, ORDER]) {
    expect(backend.requestsTo(operation)).toHaveLength(1);
  }
  expect(await timesTracked(app, 'onboardingEmailConfirmed')).toBe(1);
  expect(backend.world.findUser(({ email }) => email === EMAIL)).toMatchObject({
    firstName: 'Maya',
    lastName: 'Okafor',
    password: PASSWORD,
    emailVerified: true,
    affiliateEvents: expect.arrayContaining(['USER_REGISTRATION_COMPLETED']),
  });
});

test('with the preview and phone flags on: projection, phone, code and account', async ({
  app,
  backend,
  page,
}) => {
  backend.world.configuration.investor_auto_minimum_first_transfer_amount_dollars = '250';
  const flags = { IsTryBeforeYouBuyFlowEnabled: true, ShowSignUpPhoneVerification: true };
  await app.start({ standIns: { flags } });
  await openSignUp(app);

  await app.button(/^Try the investing calculator/).click();
  await app.button('Skip').click();
  await app.expectRoute('SignUpContactInformation');
  await app.pressBackKey();
  await app.expectRoute('SignUpProjectionOptIn');
  await app.button(/^Try the investing calculator/).click();

  await app.button('Enter Custom Amount').click();
  // The first digits are typed before the sheet is there.
  await page.keyboard.type('10000', { delay: 150 });
  await expect(field(app, 'currency')).toHaveValue('10000');
  await expect(app.text('Minimum first transfer amount is $250')).toBeVisible();
  await app.button('Submit').click();
  await app.button('Cancel').click();
  // A taller window must not uncover the closed sheet.
  await page.setViewportSize({ width: 390, height: 1200 });
  await expect(page.getByText('Cancel')).not.toBeInViewport();
  await app.button('$1,000').click();
  await expect(app.text('$2,593.74')).toBeVisible();
  await app.button('Sign up for a FREE account').click();

  await field(app, 'phoneNumber').fill('4045550777');
  await continueButton(app).click();
  await expect(app.text('check your phone (404) 555-0777')).toBeVisible();
  await enterCode(app);
  await expect(page.getByTestId('signUpCreateAccountScreen')).toContainText('$2,593.74');
  await fillAccount(app);
  await field(app, 'email').fill(EMAIL);
  await continueButton(app).click();

  await app.expectRoute('OnboardingIndividualOrBusiness');
  await expect(app.text('$2,593.74')).toBeHidden();
  expect(await timesTracked(app, 'onboardingPhoneConfirmed')).toBe(1);
  expect(backend.world.findUser(({ email }) => email === EMAIL)).toMatchObject({
    phoneNumberE164: '+14045550777',
    smsVerified: true,
    emailVerified: false,
  });
  await completeOnboarding(app);
});

test('a restart keeps everything but the password, and asks for no second code', async ({
  app,
  backend,
}) => {
  await app.start({ standIns: { flags: { ShowSignUpPhoneVerification: true } } });
  await openSignUp(app);
  await field(app, 'phoneNumber').fill('4045550777');
  await continueButton(app).click();
  await enterCode(app);
  await fillAccount(app);
  await field(app, 'email').fill(EMAIL);
  backend.fail(REGISTER, 'dropped', { times: 1 });
  await continueButton(app).click();
  await expect(app.text('Please try again later')).toBeVisible();

  await app.restart();
  await app.emit('link', 'https://example.com/continue-registration/');
  await expect(field(app, 'phoneNumber')).toHaveValue('(404) 555-0777');
  await continueButton(app).click();

  await expect(field(app, 'name')).toHaveValue('Maya Okafor');
  await expect(field(app, 'email')).toHaveValue(EMAIL);
  await expect(field(app, 'password')).toHaveValue('');
  await field(app, 'password').fill(PASSWORD);
  await continueButton(app).click();
  await app.expectRoute('OnboardingIndividualOrBusiness');
  expect(backend.requestsTo(FIND_OR_CREATE)).toHaveLength(1);
});

test('someone who has an account can turn to the log-in page', async ({ app }) => {
  await app.start();
  await openSignUp(app);
  await field(app, 'email').fill(EMAIL);
  await continueButton(app).click();
  await enterCode(app);

  await app.page.getByRole('link', { name: 'Log In', exact: true }).click();

  await app.expectRoute('LogIn');
});

test('an international investor is told how to wire funds, and leaves for the dashboard', async ({
  app,
  backend,
}) => {
  backend.investor('onboarding').address.countryIsoCode = 'PT';
  await app.start({ as: 'onboarding' });
  await expect(app.text('must fund their account via wire')).toBeVisible();

  await app.button('Close').click();

  await app.expectRoute('Dashboard');
});
