import { DEMO_EXPIRED_PROMO_CODE, DEMO_PROMO_CODE } from '../local-backend/seeds/demoSecrets.ts';
import { passIdentityVerification } from './support/identitySteps.ts';
import { expect, test } from './support/journey.ts';
import {
  answerAccreditation,
  chooseFirstAmount,
  chooseInvestorType,
  confirmFirstInvestment,
  confirmImpatiently,
  continueButton,
  continueToBankLink,
  enterZipCode,
  leaveForDashboard,
  linkFirstBank,
  ORDER,
  reachFirstAmount,
} from './support/onboardingSteps.ts';

test('places one first order despite a double press and back, and shows it on the dashboard', async ({
  app,
  backend,
}) => {
  await app.start({ as: 'onboarding' });
  await reachFirstAmount(app);
  await chooseFirstAmount(app, '$1,000');
  await app.button('Edit').click();
  await chooseFirstAmount(app, '$2,500');
  await app.expectRoute('OnboardingInvestmentConfirmation');
  await expect(app.text('Harborview Bank')).toBeVisible();

  await confirmImpatiently(app, backend);
  await leaveForDashboard(app);

  await expect(app.text('2,500.00')).toBeVisible();
  expect(backend.requestsTo(ORDER)).toHaveLength(1);
  expect(backend.investor('onboarding').affiliateEvents).toEqual([
    'LINK_BANK_INITIATED_NEW_USER',
    'FIRST_BANK_ACCOUNT_LINKED',
    'FIRST_INVESTMENT_INITIATED',
  ]);

  await app.restart();
  await app.expectRoute('Dashboard');
});

test('an accredited business gets past a bad zip code, a bad referral code and a bad bank', async ({
  app,
  backend,
}) => {
  await app.start({ as: 'onboarding' });
  await chooseInvestorType(app, 'business');
  await answerAccreditation(app, true);

  await app.page.getByLabel('Initials').fill('OJKM');
  await app.button('Submit').click();
  await expect(app.text(/must be less\s+than three/)).toBeVisible();
  await app.page.getByLabel('Initials').fill('OM');
  await app.button('Submit').click();

  await enterZipCode(app, '00012');
  await expect(app.text('Invalid zipcode')).toBeVisible();
  await enterZipCode(app, '23220');

  const referralCode = app.page.getByTestId('referralCodeInput');
  const checked = app.page.waitForResponse(
    (response) => response.request().postData()?.includes(DEMO_EXPIRED_PROMO_CODE) ?? false,
  );
  await referralCode.fill(DEMO_EXPIRED_PROMO_CODE);
  await (await checked).finished();
  await continueButton(app).click();
  await expect(app.text('Oops! Looks like that code is invalid.')).toBeVisible();
  await referralCode.fill(` ${DEMO_PROMO_CODE.toUpperCase()}`);
  await expect(app.text('Success! Referral bonus')).toBeVisible();
  await continueToBankLink(app);

  await linkFirstBank(app, 'Link a bank that refuses');
  await app.button('Try to Connect Again').click();
  await linkFirstBank(app);

  await expect(app.page.getByRole('radio', { name: '$50,000' })).toBeVisible();
  expect(backend.investor('onboarding')).toMatchObject({
    accredited: true,
    address: { zipcode: '23220', countryIsoCode: 'US' },
    customer: { category: 'BUSINESS', address: { zipcode: '23220' } },
  });
});

test('a first investment above the weekly allowance goes through identity verification', async ({
  app,
  backend,
}) => {
  await app.start({ as: 'onboarding' });
  await reachFirstAmount(app);
  await chooseFirstAmount(app, '$10,000');
  await passIdentityVerification(app, backend);
  await app.button('Edit').click();
  await chooseFirstAmount(app, '$5,000');
  await app.button('Edit').click();
  await chooseFirstAmount(app, '$10,000');

  await confirmFirstInvestment(app);
  await app.expectRoute('TransferPushNotificationPrompt');
  await app.pressBackKey();
  await leaveForDashboard(app);

  await expect(app.text('10,000.00')).toBeVisible();
  expect(backend.requestsTo(ORDER)).toHaveLength(1);
});

test('places no order until the consent is given and the backend has taken it', async ({
  app,
  backend,
}) => {
  const flags = { ShowNewUsersVerifyTransferConsentCheckbox: true };
  async function expectRefusal(text: string) {
    await confirmFirstInvestment(app);
    const snackbar = app.page.getByTestId('snackbar');
    await expect(snackbar).toContainText(text);
    await snackbar.getByRole('button').click();
    await expect(snackbar).toBeHidden();
    expect(backend.requestsTo(ORDER)).toEqual([]);
  }
  await app.start({ as: 'onboarding', standIns: { flags } });
  await reachFirstAmount(app);
  await chooseFirstAmount(app, '$1,000');

  await expectRefusal('Agree to terms');
  await app.page.getByRole('link', { name: 'Offering Circular' }).click();
  await app.choose('Close page');
  await expect(app.page.getByRole('checkbox')).not.toBeChecked();
  await app.page.getByRole('checkbox').click();

  backend.fail('AcceptCorbelParticipation', { payloadError: { detail: 'no' } }, { times: 1 });
  await expectRefusal('You must consent to the terms');
  backend.fail('AcceptCorbelParticipation', 'dropped');
  await expectRefusal('reliable network connection');
  backend.heal();

  await confirmFirstInvestment(app);
  await app.expectRoute('TransferPushNotificationPrompt');
  expect(backend.requestsTo(ORDER)).toHaveLength(1);
  expect(backend.requestsTo('RecordUiInteraction')).toHaveLength(1);
});

test('what is typed replaces the first amount that was proposed or picked', async ({
  app,
  page,
}) => {
  const screen = 'OnboardingInvestmentAmount';
  await app.start({ as: 'onboarding', screen: 'OnboardingFlow', params: { screen } });
  const amount = page.getByTestId('currencyInput');
  await expect(amount).toBeFocused();
  await amount.click();
  await page.keyboard.type('250000');
  await expect(amount).toHaveValue('250000');

  // As on a phone, where a press does not take the focus from the field.
  await page.getByRole('radio', { name: '$2,500', exact: true }).dispatchEvent('click');
  await amount.click();
  await page.keyboard.type('70000');
  await expect(amount).toHaveValue('70000');
});
