import type { AppDriver } from './support/AppDriver.ts';
import { expect, test } from './support/journey.ts';

/** Opens a screen, and waits for the answer to the request that holds this text. */
async function openAndAwait(app: AppDriver, text: string, open: () => Promise<unknown>) {
  const answer = app.page.waitForResponse(
    (response) => response.request().postData()?.includes(text) ?? false,
  );
  await open();
  await (await answer).finished();
}

async function linkWithPlaid(app: AppDriver, outcome: string) {
  await app.button(/^Instantly link/).click();
  await app.choose(outcome);
}

async function verifyDeposits(app: AppDriver, firstCents: string, secondCents: string) {
  await app.page.getByLabel('Micro-Deposit Amount 1').fill(firstCents);
  await app.page.getByLabel('Micro-Deposit Amount 2').fill(secondCents);
  await app.button('Verify Micro-Deposits').click();
}

async function dismissMismatch(app: AppDriver) {
  await app.page.getByRole('dialog', { name: 'Oops!' }).getByLabel('Close').click();
}

test('links a bank through Plaid, after two that cannot be linked', async ({ app }) => {
  app.secret('link-sandbox-');
  app.secret('public-sandbox-');
  await app.start({ as: 'noBank' });
  await openAndAwait(app, 'RetrievePlaidToken', () => app.open('LinkBankAccount'));

  await linkWithPlaid(app, 'Link a credit card only');
  await expect(app.text('no bank account found')).toBeVisible();
  await app.button('Try Again').click();

  await linkWithPlaid(app, 'Link a bank that refuses');
  await app.button('Try to Connect Again').click();

  await linkWithPlaid(app, 'Link checking');
  await expect(app.text('Congrats!')).toBeVisible();
  await app.button('Add Funds').click();
  await app.expectRoute('TransferFunds');
});

test('links the bank of another account', async ({ app, backend }) => {
  await app.start({ as: 'bankToShare', screen: 'LinkBankAccount' });
  await app.button(/existing Auto Investor Account bank account/).click();

  await expect(app.text('Congrats!')).toBeVisible();
  const [first, second] = backend.investor('bankToShare').accounts;
  expect(first?.bankTrustline.bankAccount?.id).toBe(second?.bankTrustline.bankAccount?.id);
});

test('links a bank by its numbers, and verifies the deposits', async ({ app, page, backend }) => {
  await app.start({ as: 'noBank', screen: 'LinkBankAccount' });
  await app.button(/^Manually link/).click();
  await page.getByRole('radio', { name: 'Savings' }).click();
  await page.getByLabel('Routing Number').fill('000000000');
  await page.getByLabel('Account Number').fill(app.secret('90807060504'));
  await app.button('Submit').click();
  await expect(app.text('connect with Plaid instead.')).toBeVisible();
  await app.button('Try to Connect Again').click();

  await page.getByLabel('Routing Number').fill(app.secret('314159265'));
  await app.button('Submit').click();
  await expect(app.text('It may take up to three days')).toBeVisible();
  backend.moveOn();
  await app.button('Close').last().click();
  await app.button(/Lantern Street Bank 0504.*Verify Deposits/).click();

  await verifyDeposits(app, '11', '7');
  await dismissMismatch(app);
  await verifyDeposits(app, '12', '7');
  await app.expectRoute('TransferFunds');
  expect(backend.investor('noBank').accounts[0]?.bankTrustline.bankAccount).toMatchObject({
    state: 'ACTIVE',
    accountType: 'savings',
  });
});

test('the fifth wrong pair of deposits locks the verification', async ({ app }) => {
  await app.start({ as: 'microDepositsPosted', screen: 'VerifyDeposits' });
  for (const cents of ['1', '2', '3', '4']) {
    await verifyDeposits(app, cents, '9');
    await dismissMismatch(app);
  }
  await verifyDeposits(app, '5', '9');

  await expect(app.text('we had to lock your account')).toBeVisible();
});

test('fixes the bank of an account that is not selected', async ({ app }) => {
  await app.start({ as: 'secondBankBroken', screen: 'ManageBankAccounts' });
  await openAndAwait(app, 'RetrievePlaidToken', () => app.button(/Fix Bank Account/).click());
  await expect(app.text('Your bank account failed.')).toBeVisible();
  await linkWithPlaid(app, 'Link checking');
  await expect(app.text('Congrats!')).toBeVisible();

  await app.open('ManageBankAccounts');
  await expect(app.button(/^Auto Investor Account Harborview Bank 1180/)).toBeVisible();
  await expect(app.button(/^Investor Account Tidewater Savings 4821/)).toBeVisible();
});

test('a dialog takes the focus, keeps the Tab key from the screen, and closes at Escape', async ({
  app,
  page,
}) => {
  await app.start({ as: 'funded', screen: 'ManageBankAccounts' });
  const removal = app.button(/Remove Bank Account/);
  await removal.click();
  const dialog = page.getByRole('dialog', { name: 'Are You Sure?' });
  await expect(dialog).toBeFocused();
  // The browser's own controls come between the last button and the first.
  for (const name of ['Yes, Remove', 'Close', null, 'Yes, Remove']) {
    await page.keyboard.press('Tab');
    if (name) await expect(dialog.getByRole('button', { name })).toBeFocused();
  }

  await page.keyboard.press('Escape');
  await expect(dialog).toHaveCount(0);
  await removal.click();
  await expect(dialog).toBeVisible();
});

test("removes the card's own bank", async ({ app }) => {
  await app.start({ as: 'bankToShare', screen: 'ManageBankAccounts' });
  await app.button(/Remove Bank Account/).click();
  await app.button('Yes, Remove').click();

  await expect(app.text('Successfully Removed')).toBeVisible();
  await expect(app.button(/^Auto Investor Account.*Link Bank Account/)).toBeVisible();
});

test('a bank on probation explains why it cannot be changed', async ({ app, backend }) => {
  backend.world.configuration.bank_account_probationary_period_days = '90';
  await app.start({ as: 'bankOnProbation' });
  await openAndAwait(app, 'probationary_period', () => app.open('ManageBankAccounts'));
  await app.button(/Changes allowed after \d\d\/\d\d\/\d{4}/).click();

  await expect(app.text('within 90 days of your first funds transfer')).toBeVisible();
});
