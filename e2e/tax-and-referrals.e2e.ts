import type { AppDriver } from './support/AppDriver.ts';
import { expect, test } from './support/journey.ts';

const SIGNED_IN = { as: 'seasoned', standIns: { pushPermission: 'granted' } } as const;

async function openFromMenu(app: AppDriver, row: string) {
  await app.open('TabProfileMenu');
  await app.button(row).click();
}

/** The Save button goes once nothing is left to save. */
async function saveTaxPayer(app: AppDriver, press: 'click' | 'dblclick' = 'click') {
  await app.button('Save')[press]();
  await expect(app.page.getByTestId('saveButton')).toBeHidden();
}

test('creates one tax payer, however often it is saved', async ({ app, page, backend }) => {
  const investor = backend.investor('seasoned');
  investor.taxPayers = [];
  const ssn = page.getByLabel('Social Security Number');
  const city = page.getByLabel('City');
  await app.start(SIGNED_IN);
  await openFromMenu(app, 'Tax Information');

  await ssn.click();
  await ssn.pressSequentially(`${app.secret('318552740')}9`);
  await ssn.blur();
  await expect(ssn).toHaveValue(app.secret('318-55-2740'));
  await saveTaxPayer(app, 'dblclick');

  const homeCity = await city.inputValue();
  await city.fill('Savannah');
  await saveTaxPayer(app);
  await city.fill(homeCity);

  await page.getByRole('radio', { name: 'Business' }).click();
  await page.getByLabel('Business Name').fill('Holloway Holdings');
  await page.getByLabel('EIN', { exact: true }).fill(app.secret('847712093'));
  await saveTaxPayer(app);
  expect(investor.taxPayers).toMatchObject([{ businessAccount: true }]);
  await page.getByRole('radio', { name: 'Individual' }).click();
  await saveTaxPayer(app);

  await app.button('Back').click();
  await app.button('Tax Information').click();
  await expect(ssn).toHaveValue('***-**-2740');
  await expect(page.getByTestId('saveButton')).toBeHidden();
  expect(investor.taxPayers).toMatchObject([{ businessAccount: false, city: homeCity }]);

  await ssn.click();
  await ssn.pressSequentially('55');
  await expect(ssn).toHaveValue('55');
});

test('e-mails the newest tax document', async ({ app, backend }) => {
  await app.start({ ...SIGNED_IN, screen: 'TaxCenter' });
  await app.button('Tax Documents').click();

  await app.page.getByTestId('taxFormButton0').click();

  await expect(app.text('Email sent!')).toBeVisible();
  const forms = backend.investor('seasoned').pdfDocuments;
  const newestYear = Math.max(...forms.map(({ taxYear }) => taxYear));
  const id = Number(forms.find(({ taxYear }) => taxYear === newestYear)?.id);
  expect(backend.requestsTo('RequestPdfDownloadLink')).toMatchObject([
    { variables: { input: { id } } },
  ]);
});

test('shares an invitation, and reminds a friend to invest', async ({ app, backend }) => {
  const { referralCode, affiliateEvents } = backend.investor('seasoned');
  await app.start(SIGNED_IN);

  // An invitation needs the referral code, which the screen does not show.
  const summary = app.page.waitForResponse(
    (response) => response.request().postData()?.includes('ReferralSummary') ?? false,
  );
  await openFromMenu(app, 'Refer a Friend');
  await (await summary).finished();
  await expect(app.text(/each receive a \$50 Alderquay credit/)).toBeVisible();
  await app.button('Invite a Friend').click();
  await expect(app.text(`use my code, ${referralCode.toUpperCase()}.`)).toBeVisible();
  await app.choose('Share');
  await app.pressBackKey();

  await app.button('Rewards Earned').click();
  await expect(app.page.getByTestId('rewardsScreen')).toContainText('$100.00');
  await app.button('Remind').click();
  await expect(app.text("We'll both earn a $50 referral bonus.")).toBeVisible();
  await expect
    .poll(() => affiliateEvents)
    .toEqual(expect.arrayContaining(['INVITE_A_FRIEND_PRESSED', 'REFERRAL_REMIND_PRESSED']));
});

test('chooses the account that receives rewards', async ({ app, page }) => {
  const accounts = page.getByRole('radiogroup', { name: /preferred account/ }).getByRole('radio');
  await app.start(SIGNED_IN);
  await openFromMenu(app, 'Rewards Settings');

  // The IRA account is not offered.
  await expect(accounts).toHaveCount(2);
  await expect(accounts.last()).toBeChecked();
  await accounts.first().click();
  await app.button('Update Preferences').click();
  await expect(app.text('Settings saved')).toBeVisible();

  await expect(accounts).toHaveCount(0);
  await app.button('Rewards Settings').click();
  await expect(accounts.first()).toBeChecked();
});
