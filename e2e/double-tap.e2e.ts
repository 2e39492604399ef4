import type { Locator, Page } from '@playwright/test';
import type { Backend } from '../local-backend/createBackend.ts';
import type { AppStart } from '../src/testing/AppStart.ts';
import type { AppDriver } from './support/AppDriver.ts';
import {
  completeAddressStep,
  completePersonalStep,
  finishIdentityCheck,
} from './support/identitySteps.ts';
import { expect, test } from './support/journey.ts';
import { continueButton, reachFirstAmount } from './support/onboardingSteps.ts';
import { PAUSE_MS } from './support/pace.ts';
import { swipeOpen } from './support/scheduleSteps.ts';

interface Point {
  x: number;
  y: number;
}

/** A tap carries the moment given, so a busy machine cannot stretch the time between two. */
async function tap(page: Page, point: Point, moment = Date.now()) {
  const devTools = await page.context().newCDPSession(page);
  for (const type of ['mousePressed', 'mouseReleased'] as const) {
    await devTools.send('Input.dispatchMouseEvent', {
      ...point,
      type,
      button: 'left',
      clickCount: 1,
      timestamp: moment / 1000,
    });
  }
}

/** A point of a control that has come to rest, given in shares of its width and height. */
async function pointOn(control: Locator, share: Point = { x: 0.5, y: 0.5 }) {
  await control.hover();
  await control.page().waitForTimeout(PAUSE_MS);
  const { x = 0, y = 0, width = 0, height = 0 } = (await control.boundingBox()) ?? {};
  return { x: x + width * share.x, y: y + height * share.y };
}

const expectUnder = (point: Point, control: Locator) =>
  expect
    .poll(
      () =>
        control.evaluate(
          (element, { x, y }) => element.contains(document.elementFromPoint(x, y)),
          point,
        ),
      { message: 'The second control comes up under the finger' },
    )
    .toBe(true);

interface DoubleTap {
  name: string;
  start: AppStart;
  approach?: (app: AppDriver, backend: Backend) => Promise<unknown>;
  first: (app: AppDriver) => Locator;
  /** Where on the first control the second one comes up; the middle by default. */
  at?: Point;
  second: (app: AppDriver) => Locator;
  /** What a press on the second control changes. */
  effect: (app: AppDriver, backend: Backend) => unknown;
}

const button = (name: string | RegExp) => (app: AppDriver) => app.button(name).last();
const route = (app: AppDriver) => app.currentRoute();
const sent = (operation: string) => (_: AppDriver, backend: Backend) =>
  backend.requestsTo(operation).length;

const preset = (app: AppDriver, name: string) => app.page.getByRole('radio', { name, exact: true });
const autoInvest = (app: AppDriver) =>
  app.page.getByRole('switch', { name: 'Auto Invest', exact: true });
const lastSchedule = (app: AppDriver) => app.page.getByTestId('recurringInvestmentSchedule0');

async function configureInvestment(app: AppDriver, cents: string) {
  await app.button('Continue').click();
  await preset(app, '$1,000').click();
  await app.button('Continue').last().click();
  await app.button(/^Pay with:, Tidewater Savings/).waitFor();
  await app.page.getByTestId('currencyInput').last().fill(cents);
}

const DOUBLE_TAPS: DoubleTap[] = [
  {
    name: 'place a transfer',
    start: { as: 'funded', screen: 'MoveFundsFlow' },
    async approach(app) {
      await preset(app, '$200').click();
      await app.button('Move Money').click();
      await app.text('Tidewater Savings').waitFor();
    },
    first: button('Continue'),
    second: button('Move Money'),
    effect: sent('CreateVerifiedFundsTransfer'),
  },
  {
    name: 'schedule a transfer',
    start: { as: 'funded', screen: 'RecurringTransfers' },
    async approach(app) {
      await app.page.getByTestId('recurringFrequencyDropdown').click();
      await preset(app, 'Weekly').click();
    },
    first: button('Continue'),
    second: button('Move Money'),
    effect: sent('CreateRecurringTransferSchedule'),
  },
  {
    name: 'place an investment',
    start: { as: 'funded', screen: 'InvestmentFlow' },
    approach: (app) => configureInvestment(app, '100000'),
    first: button('Continue'),
    second: button('Invest'),
    effect: sent('CreateTransferLinkedInvestment'),
  },
  {
    name: 'place the investment that waited for an identity check',
    start: { as: 'kycNotCompleted', screen: 'InvestmentFlow' },
    async approach(app, backend) {
      backend.holdProgress();
      await configureInvestment(app, '600000');
      await app.button('Continue').last().click();
      await completePersonalStep(app);
      await completeAddressStep(app);
      await finishIdentityCheck(app, backend);
    },
    first: button('Start Investing'),
    second: button('Invest'),
    effect: sent('CreateTransferLinkedInvestment'),
  },
  {
    name: 'place the first investment',
    start: { as: 'onboarding' },
    async approach(app) {
      await reachFirstAmount(app);
      await preset(app, '$1,000').click();
    },
    first: continueButton,
    second: button('Invest'),
    effect: sent('CreateTransferLinkedInvestment'),
  },
  {
    name: 'declare the investor accredited',
    start: { as: 'onboarding' },
    first: (app) => app.page.getByTestId('individualButton'),
    second: (app) => app.page.getByTestId('accreditedButton'),
    effect: route,
  },
  {
    name: "link another account's bank",
    start: { as: 'bankToShare', screen: 'ManageBankAccounts' },
    first: button(/Link Bank Account/),
    second: button(/existing Auto Investor Account bank account/),
    effect: route,
  },
  {
    name: "replace a broken bank by another account's",
    start: { as: 'secondBankBroken', screen: 'ManageBankAccounts' },
    first: button(/Fix Bank Account/),
    second: button(/existing .* bank account/),
    effect: route,
  },
  {
    name: 'resume paused investing',
    start: { as: 'autoPaused', screen: 'LroDashboard' },
    first: button(/^Auto Invest is off/),
    at: { x: 0.9, y: 0.15 },
    second: autoInvest,
    effect: sent('SetAutoInvestorAccountConfig'),
  },
  {
    name: 'flip back the switch that it has just flipped',
    start: { as: 'autoPaused', screen: 'AQ3Settings' },
    first: autoInvest,
    second: (app) => autoInvest(app).and(app.page.getByRole('switch', { checked: true })),
    effect: sent('SetAutoInvestorAccountConfig'),
  },
  {
    name: 'confirm a swiped cancellation',
    start: { as: 'seasoned', screen: 'TransfersAndInvestments' },
    async approach(app) {
      // On a small phone the dialog's button comes up over the third row.
      await app.page.setViewportSize({ width: 390, height: 640 });
      await swipeOpen(app, lastSchedule(app));
    },
    first: (app) => lastSchedule(app).getByRole('button', { name: 'Cancel' }),
    second: button('Yes, Cancel'),
    effect: sent('RemoveRecurringFtLinkedInvestmentSchedule'),
  },
  {
    name: 'flip a notification switch',
    start: { as: 'mfa', screen: 'TabProfileMenu' },
    first: button('Manage Push Notifications'),
    second: (app) => app.page.getByRole('switch').nth(1),
    effect: (_, backend) => JSON.stringify(backend.investor('mfa').pushConfiguration),
  },
  {
    name: 'start turning MFA off',
    start: { as: 'mfa', screen: 'TabProfileMenu' },
    first: button('Security'),
    at: { x: 0.8, y: 0.5 },
    second: (app) => app.page.getByTestId('mfaButton'),
    effect: route,
  },
  {
    name: 'close the sheet that it has just opened',
    start: { standIns: { flags: { IsTryBeforeYouBuyFlowEnabled: true } }, screen: 'SignUpFlow' },
    async approach(app) {
      await app.expectRoute('SignUpProjectionOptIn');
      await app.open('SignUpProjectionChooseAmount');
    },
    first: button('Enter Custom Amount'),
    // The backdrop is there before the sheet's content is.
    second: (app) =>
      app.page.locator('body', { has: app.button('Cancel') }).getByTestId('sheetBackdrop'),
    effect: (app) => app.button('Cancel').count(),
  },
];

for (const [row, { name, start, approach, first, at, second, effect }] of DOUBLE_TAPS.entries()) {
  const gapMs = 100 + (row % 3) * 100;

  test(`two taps ${gapMs} ms apart do not ${name}`, async ({ app, backend, page }) => {
    await app.start({ standIns: { pushPermission: 'granted' }, ...start });
    await approach?.(app, backend);
    const point = await pointOn(first(app), at);

    const firstTapAt = Date.now();
    await tap(page, point, firstTapAt);
    await page.waitForTimeout(gapMs);
    await expectUnder(point, second(app));
    const before = await effect(app, backend);
    await tap(page, { x: point.x + 2, y: point.y }, firstTapAt + gapMs);
    await page.waitForTimeout(PAUSE_MS);
    expect(await effect(app, backend)).toEqual(before);

    await tap(page, point);
    await expect.poll(() => effect(app, backend)).not.toEqual(before);
  });
}

test('on a slow phone, a tap that meets a page as it comes up is ignored', async ({
  app,
  backend,
  page,
}) => {
  const orders = () => backend.requestsTo('CreateVerifiedFundsTransfer').length;
  await app.start({ as: 'funded', screen: 'MoveFundsFlow' });
  await preset(app, '$200').click();
  await app.button('Move Money').click();
  await app.text('Tidewater Savings').waitFor();
  const point = await pointOn(button('Continue')(app));

  await page.evaluate(() => {
    const stall = () => {
      const end = performance.now() + 1500;
      while (performance.now() < end);
    };
    addEventListener('click', stall, { capture: true, once: true });
  });
  const firstTapAt = Date.now();
  await tap(page, point, firstTapAt);
  await expectUnder(point, button('Move Money')(app));
  await tap(page, point, firstTapAt + 800);
  await page.waitForTimeout(PAUSE_MS);
  expect(orders()).toBe(0);

  await tap(page, point);
  await expect.poll(orders).toBe(1);
});

test('a third tap is ignored although the second met no control', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ as: 'funded', screen: 'MoveFundsFlow' });
  const point = await pointOn(app.button('Move Money'));
  const loadForm = backend.hold('FundsTransferTargets');

  const firstTapAt = Date.now();
  await tap(page, point, firstTapAt);
  await expectUnder(point, page.getByTestId('screenBusy'));
  await tap(page, point, firstTapAt + 300);
  loadForm();
  await expectUnder(point, app.button('Continue'));
  await tap(page, point, firstTapAt + 600);
  await page.waitForTimeout(PAUSE_MS);

  expect(await app.currentRoute()).toBe('MoveFunds');
});

test('the number pad, a tap elsewhere and the keyboard do not wait', async ({ app, page }) => {
  await app.start({ as: 'funded', screen: 'MoveFundsFlow' });
  const amount = page.getByTestId('numberPadAmount');
  const [chip, five] = [await pointOn(preset(app, '$200')), await pointOn(app.button('5'))];

  const now = Date.now();
  await tap(page, chip, now - 200);
  await tap(page, five, now - 100);
  await tap(page, five, now);
  await expect(amount).toHaveAccessibleName('$55');

  await preset(app, '$200').press('Enter');
  await app.button('Move Money').press('Enter');
  await expect(page.getByTestId('moveFundsScreen')).toContainText('$200.00');
});
