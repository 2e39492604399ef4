import { dayOf, daysAhead } from '../local-backend/world/calendar.ts';
import type { AppDriver } from './support/AppDriver.ts';
import { expect, test } from './support/journey.ts';
import { pickDay, swipeTo } from './support/scheduleSteps.ts';

const shown = (app: AppDriver, testID: string) =>
  app.page.getByTestId(testID).filter({ visible: true }).last();

async function pick(app: AppDriver, dropdown: string, choice: string | RegExp) {
  await shown(app, dropdown).click();
  await app.page.getByRole('radio', { name: choice, exact: true }).click();
}

/** "3/5/2025" for "2025-03-05". */
function written(day: string, yearDigits = 4) {
  const [year = '', month, date] = day.split('-');
  return `${Number(month)}/${Number(date)}/${year.slice(-yearDigits)}`;
}

for (const timezoneId of ['America/Los_Angeles', 'Europe/Berlin', 'Pacific/Auckland']) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId, locale: 'es-US' });

    test('a monthly schedule starts on the day picked, and cannot be made twice', async ({
      app,
      backend,
    }) => {
      const day = dayOf(daysAhead(10));
      async function fillInForm() {
        await app.open('TransferOptions');
        await shown(app, 'recurringTransferButton').click();
        await pick(app, 'recurringFrequencyDropdown', 'Monthly');
        await pickDay(app, /^Next Transfer On/, day);
        await expect(shown(app, 'roundUpSettingsScreen')).toContainText(written(day));
        await app.button('Continue').click();
      }
      await app.start({ as: 'funded' });

      await fillInForm();
      await expect(app.text(written(day, 2))).toBeVisible();
      await app.button('Move Money').dblclick();
      await expect(app.text('Recurring transfer scheduled successfully')).toBeVisible();
      expect(backend.investor('funded').schedules).toMatchObject([
        { amountCents: 100_000, interval: 'MONTHLY', scheduleStartOn: day },
      ]);

      await fillInForm();
      await expect(app.text('with these settings already exists.')).toBeVisible();
    });
  });
}

test('a press counts although the list answers before it ends', async ({ app, backend, page }) => {
  const answer = backend.hold('RecurringTransferSchedules');
  await app.start({ as: 'funded', screen: 'TransferOptions' });
  const row = shown(app, 'recurringTransferButton');
  await row.hover();
  await page.mouse.down();
  answer();
  await expect(row).toContainText('recurring');
  await page.mouse.up();

  await app.expectRoute('RecurringTransfers');
});

test('reading about recurring transfers leads back to the form as it was', async ({ app }) => {
  await app.start({ as: 'funded', screen: 'TransferOptions' });
  await shown(app, 'recurringTransferButton').click();
  await pick(app, 'recurringFrequencyDropdown', 'Biweekly');

  await app.button('About recurring transfers').click();
  await app.button('Set Up Now').click();

  await app.expectRoute('RecurringTransfers');
  await expect(shown(app, 'recurringFrequencyDropdown')).toContainText('Biweekly');
});

test("the browser's Back closes an open list, and then leaves the form", async ({ app, page }) => {
  await app.start({ as: 'funded', screen: 'TransferOptions' });
  await shown(app, 'recurringTransferButton').click();
  await shown(app, 'recurringFrequencyDropdown').click();
  const choice = page.getByRole('radio', { name: 'Weekly', exact: true });
  await expect(choice).toBeVisible();

  await page.goBack();
  await expect(choice).toBeHidden();
  await app.expectRoute('RecurringTransfers');
  await page.goBack();
  await app.expectRoute('TransferOptions');
});

test('the amount-first road makes a weekly schedule, under the rules for schedules', async ({
  app,
  backend,
}) => {
  const day = dayOf(daysAhead(5));
  await app.start({ as: 'funded', screen: 'MoveFundsFlow' });
  await app.page.getByText('$200', { exact: true }).click();
  await app.button('Move Money').click();

  await pick(app, 'recurringIntervalDropdown', 'Weekly');
  await pickDay(app, /^Starting on/, day);
  await shown(app, 'currencyInput').fill('500');
  await app.button('Continue').click();
  await expect(app.text('Must be more than $10.00')).toBeVisible();

  await shown(app, 'currencyInput').fill('1000');
  await expect(app.text('Must be more than $10.00')).toBeHidden();
  await app.button('Continue').click();
  await app.expectRoute('TransferConfirmation');
  await app.button('Move Money').click();
  await app.expectRoute('FundsTransferSuccess');
  expect(backend.investor('funded').schedules).toMatchObject([
    { amountCents: 1000, interval: 'WEEKLY', scheduleStartOn: day },
  ]);
});

test('the calendar keeps its buttons in half a split screen', async ({ app, page }) => {
  await app.start({ as: 'funded', screen: 'TransferOptions' });
  await shown(app, 'recurringTransferButton').click();
  await pick(app, 'recurringFrequencyDropdown', 'Monthly');

  await page.setViewportSize({ width: 411, height: 400 });
  await page.getByLabel(/^Next Transfer On/).click();
  await expect(app.button('Save')).toBeInViewport({ ratio: 1 });
});

test('a press edits a recurring transfer, and a swipe cancels a recurring investment', async ({
  app,
  backend,
}) => {
  const [transfer, , investment] = backend.investor('seasoned').schedules;
  const startDay = transfer?.scheduleStartOn;
  await app.start({
    as: 'seasoned',
    standIns: { pushPermission: 'granted' },
    screen: 'MoveFundsFlow',
  });
  await app.button('Recurring Transfers & Investments (3)').click();

  const investmentRow = shown(app, 'recurringInvestmentSchedule0');
  await swipeTo(app, investmentRow, 'Cancel');
  await app.button('Yes, Cancel').click();
  await expect(investmentRow).toBeHidden();
  expect(investment?.removedAt).not.toBeNull();
  await expect(app.text('Recurring Transfers & Investments (2)')).toBeVisible();

  const transferRow = shown(app, 'recurringInvestment0');
  await transferRow.click();
  await transferRow.getByRole('button', { name: 'Edit' }).click();
  await expect(shown(app, 'moveFundsScreen')).toContainText('$400.00');
  await expect(app.page.getByTestId('screenBusy')).toHaveCount(0);
  await shown(app, 'currencyInput').fill('55000');
  await app.button('Continue').click();
  await app.expectRoute('TransferConfirmation');
  await app.button('Move Money').click();
  await expect(app.text('Recurring transfer updated successfully')).toBeVisible();
  expect(transfer).toMatchObject({ amountCents: 55_000, scheduleStartOn: startDay });
});

test('a failed transfer shows on the dashboard until it is dismissed', async ({ app, backend }) => {
  const notice = app.text('We were unable to complete your funds transfer of $500.00 from');
  await app.start({ as: 'failedTransfer' });
  await expect(notice).toBeVisible();

  await app.page.getByRole('link', { name: 'contact support' }).click();
  await app.choose('Close chat');
  await expect(notice).toBeVisible();

  await app.page.getByRole('alert').getByRole('button', { name: 'Dismiss' }).click();
  await expect(notice).toBeHidden();
  await expect.poll(() => backend.investor('failedTransfer').uiInteractions).toHaveLength(1);

  const dismissedAt = backend.investor('failedTransfer').uiInteractions[0]?.updatedAt;
  backend.requests.length = 0;
  await app.restart();
  await expect
    .poll(() => backend.requestsTo('FailedFundsTransfers')[0]?.variables)
    .toEqual({ from: new Date(dismissedAt ?? 0).toISOString() });
  await expect(notice).toBeHidden();
});
