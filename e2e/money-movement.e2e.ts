import type { InvestorKey } from '../local-backend/seeds/investors.ts';
import type { AppDriver } from './support/AppDriver.ts';
import { expect, test } from './support/journey.ts';
import { swipeTo } from './support/scheduleSteps.ts';

const BANK = 'Tidewater Savings 4821';
const CREATE_TRANSFER = 'CreateVerifiedFundsTransfer';

const openHub = (app: AppDriver, as: InvestorKey) =>
  app.start({ as, screen: 'TransferOptions', standIns: { pushPermission: 'granted' } });

async function openOneTimeForm(app: AppDriver, as: InvestorKey) {
  await openHub(app, as);
  // The label replaces a loading placeholder, and a press that spans the swap is lost.
  await app.text('One time transfer').click();
}

async function pick(app: AppDriver, side: 'From' | 'To', name: string) {
  await app.button(new RegExp(`^${side} which account`)).click();
  await app.page.getByRole('radio', { name: new RegExp(`^${name}`) }).click();
}

async function continueWith(app: AppDriver, cents: number) {
  await app.page.getByRole('textbox', { name: 'Amount' }).fill(String(cents));
  await app.button('Continue').click();
}

async function confirm(app: AppDriver) {
  await app.expectRoute('TransferConfirmation');
  await app.button('Move Money').click();
}

test('a deposit that is confirmed twice is sent once, and shows in the history', async ({
  app,
  backend,
}) => {
  await openOneTimeForm(app, 'funded');
  await continueWith(app, 12_345);
  await app.expectRoute('TransferConfirmation');

  // Both presses land before anything is drawn, so only the guard can stop the second.
  await app.button('Move Money').evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });

  await expect(app.text('Transfer Completed')).toBeVisible();
  await expect(app.text(/^\$123$/)).toBeVisible();
  expect(backend.requestsTo(CREATE_TRANSFER)).toHaveLength(1);
  const transfer = backend.investor('funded').transfers.at(-1);
  expect(transfer).toMatchObject({ direction: 'in', amountCents: 12_345 });
  await expect(app.text(String(transfer?.transactionNumber))).toBeVisible();
  const events = (await app.callsTo('featureFlags.track')).map(([name]) => String(name));
  // Screen views are tracked too, under capitalised names.
  expect(events.filter((name) => /^[a-z]/.test(name) && /transfer|deposit/i.test(name))).toEqual([
    'verifiedDeposit',
    'transferInTransferButton',
    'fundsTransferSubmission',
    'depositCompleted',
  ]);

  await app.button('Close').click();
  await expect(app.button('X Close')).toBeInViewport();
  await app.button('X Close').click();
  await app.open('TransferOptions');
  await expect(app.page.getByTestId('transferHistoryItem').first()).toContainText(
    /Pending Deposit.*\$123\.45/,
  );
});

test('a withdrawal is stopped over its limit and goes through within it', async ({
  app,
  backend,
}) => {
  await openOneTimeForm(app, 'funded');
  await pick(app, 'From', 'Investor Account');
  await expect(app.button(new RegExp(`^To which account.*${BANK}`))).toBeVisible();

  await continueWith(app, 250_001);
  await expect(app.page.getByRole('alert')).toHaveText(
    'Amount to transfer cannot exceed $2,500.00.',
  );

  await continueWith(app, 250_000);
  await confirm(app);
  await expect(app.text('will arrive in your bank account')).toBeVisible();
  expect(backend.investor('funded').transfers.at(-1)).toMatchObject({
    direction: 'out',
    amountCents: 250_000,
  });
});

test('a move between accounts', async ({ app, backend }) => {
  await openOneTimeForm(app, 'seasoned');
  await pick(app, 'From', 'Investor Account');
  await pick(app, 'To', 'Auto Investor Account');
  await continueWith(app, 5000);
  await expect(app.button('Corbel Portfolio')).toBeVisible();
  await confirm(app);

  await expect(app.text('Your transfer should post within a few minutes.')).toBeVisible();
  expect(backend.investor('seasoned').transfers.at(-1)).toMatchObject({
    amountCents: 5000,
    fromBankAccount: { descriptiveName: 'Investor Account' },
    toBankAccount: { descriptiveName: 'Auto Investor Account' },
  });
});

test('the Marlow balance moves with no bank linked, and an abandoned move is forgotten', async ({
  app,
}) => {
  await openHub(app, 'marlow');
  await expect(app.text('You have $842.50 in your Marlow account.')).toBeVisible();
  await app.text('Move funds').click();
  await expect(app.text('Marlow Account ($842.50)')).toBeVisible();
  await app.pressBackKey();
  await app.expectRoute('TransferOptions');
  expect(await app.page.evaluate(() => localStorage.getItem('fundsTransferParamsKey'))).toBeNull();

  await app.text('Move funds').click();
  await pick(app, 'To', 'Investor Account');
  await app.button('Continue').click();
  await confirm(app);

  await expect(app.text('Your transfer will arrive within a few minutes.')).toBeVisible();
  await expect(app.text(/^\$842$/)).toBeVisible();
});

test('a deposit over the weekly allowance returns to its confirmation after KYC', async ({
  app,
  backend,
}) => {
  await openOneTimeForm(app, 'kycNotCompleted');
  await continueWith(app, 500_001);

  await app.page.getByTestId('ssnInput').fill(app.secret('123456789'));
  await app.page.getByTestId('birthMonthInput').fill('04');
  await app.page.getByTestId('birthDayInput').fill('12');
  await app.page.getByTestId('birthYearInput').fill('1985');
  await app.button('Continue').last().click();
  await app.expectRoute('VerifyAddress');
  await app.button('Submit').click();
  await app.button('Start Investing').click();

  await expect(app.text('$5,000.01')).toBeVisible();
  await confirm(app);
  await expect(app.text('Transfer Completed')).toBeVisible();
  expect(backend.investor('kycNotCompleted').transfers.at(-1)?.amountCents).toBe(500_001);
});

test('a deposit uses up the allowance, so the next one that exceeds the rest needs KYC', async ({
  app,
  backend,
}) => {
  await openOneTimeForm(app, 'kycNotCompleted');
  await continueWith(app, 300_000);
  await confirm(app);
  await app.expectRoute('FundsTransferSuccess');
  backend.requests.length = 0;
  await app.button('Close').click();
  await expect.poll(() => backend.requestsTo('Accounts')).not.toEqual([]);
  await app.button('X Close').click();

  await app.open('TransferFunds');
  await continueWith(app, 200_001);

  await app.expectRoute('VerifyInfo');
});

test('a deposit from a broken bank goes through linking, and comes from the new bank', async ({
  app,
  backend,
}) => {
  const [account] = backend.investor('bankBroken').accounts;
  const brokenBank = account?.bankTrustline.bankAccount;
  await openOneTimeForm(app, 'bankBroken');
  await pick(app, 'From', BANK);
  await continueWith(app, 20_000);

  await app.expectRoute('LinkBankAccount');
  await app.button(/^Instantly link Bank Account/).click();
  await app.choose('Link checking');
  await confirm(app);

  await expect(app.text('Transfer Completed')).toBeVisible();
  const transfer = backend.investor('bankBroken').transfers.at(-1);
  expect(transfer?.amountCents).toBe(20_000);
  expect(transfer?.fromBankAccount.id).not.toBe(brokenBank?.id);
});

test('a refused transfer shows no success, and is still there after a restart', async ({
  app,
  backend,
}) => {
  backend.fail(CREATE_TRANSFER, { payloadError: { detail: 'The bank declined it' } });
  await openOneTimeForm(app, 'funded');
  await continueWith(app, 7700);
  await confirm(app);

  await expect(app.text('It appears there was an error.')).toBeVisible();
  await app.expectRoute('TransferConfirmation');

  await app.restart();
  await app.open('TransferFunds');
  await expect(app.text('$77.00')).toBeVisible();
  expect(backend.requestsTo(CREATE_TRANSFER)).toHaveLength(1);
});

test('swipes in the hub cancel one schedule and edit the other', async ({ app, backend }) => {
  const [first, second] = backend.investor('seasoned').schedules;
  const topRow = app.page.getByTestId('scheduledTransfer').filter({ visible: true }).first();
  await openHub(app, 'seasoned');

  await swipeTo(app, topRow, 'Cancel');
  await app.button('Yes, Cancel').click();
  await expect(app.text('Scheduled Recurring Transfers (1)')).toBeVisible();
  expect(first?.removedAt).not.toBeNull();

  await swipeTo(app, topRow, 'Edit');
  await app.expectRoute('RecurringTransfers');
  await expect(app.page.getByTestId('screenBusy')).toHaveCount(0);
  await continueWith(app, 30_000);
  await confirm(app);
  await expect(app.text('Recurring transfer updated successfully')).toBeVisible();
  expect(second?.amountCents).toBe(30_000);
});
