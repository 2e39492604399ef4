import type { Locator, Page } from '@playwright/test';
import type { AppDriver } from '../e2e/support/AppDriver.ts';
import type { AppStart } from '../src/testing/AppStart.ts';
import { byTestId, type Sight } from './probe.ts';

export interface Step {
  to: string;
  /** A choice that the screen needs before the press. It is not timed. */
  first?: (page: Page) => Locator;
  press: (page: Page) => Locator;
  sight: Sight;
}

export const SIGNED_IN: AppStart = { as: 'seasoned', standIns: { pushPermission: 'granted' } };

export const LANDING = byTestId('logInButton', /Your Account/);
export const DASHBOARD_FIGURES = byTestId('totalPortfolioValue', /\$[1-9]/);

// Earlier screens stay mounted under the one on show.
const withinReach = (page: Page) => page.locator(':not([aria-hidden="true"] *, [inert] *)');
const id = (testId: string) => (page: Page) => page.getByTestId(testId).and(withinReach(page));
const text = (name: string) => (page: Page) =>
  page.getByText(name, { exact: true }).and(withinReach(page)).last();

const step = (to: string, press: Step['press'], sight = byTestId(to)) => ({ to, press, sight });
const back = (to: string, sight?: Sight) => step(`back to ${to}`, id('backButton'), sight ?? byTestId(to));

const LOG_IN = byTestId('emailOrMobileNumberInput');
const OPEN_TRANSFER_SHEET = step(
  'the transfer sheet',
  id('tabTransferButton'),
  byTestId('investPathButton'),
);

export const SIGNED_OUT_ROAD: Step[] = [
  step('LogIn', id('logInButton'), LOG_IN),
  back('Landing', LANDING),
  step('SignUpFlow', id('signUpLandingLink'), { selector: 'input' }),
];

export const TO_NUMBER_PAD: Step[] = [
  OPEN_TRANSFER_SHEET,
  step('MoveFundsInitiation', id('moveMoneyPathButton')),
];

/** From the home dashboard through every tab, and back to it. */
export const MAIN_ROAD: Step[] = [
  step('AccountTransactions', text('View All')),
  back('Dashboard'),
  step('IndexDashboard', text('Corbel Portfolio')),
  back('Dashboard'),
  ...TO_NUMBER_PAD,
  back('Dashboard'),
  step('ProfileMenu', id('tabMoreButton'), byTestId('profileMenuScreen')),
  step('Dashboard', text('Home')),
];

/** An investment, up to the button that would place it. */
export const INVESTING_ROAD: Step[] = [
  OPEN_TRANSFER_SHEET,
  step('InvestmentProductChoice', id('investPathButton')),
  step('InvestmentAmount', text('Continue')),
  { ...step('InvestmentConfiguration', text('Continue')), first: text('$1,000') },
  step('InvestmentVerification', text('Continue')),
];

/** Takes a step, and gives the milliseconds from the press to the frame that shows its sight. */
export async function take(app: AppDriver, { first, press, sight }: Step) {
  const { page } = app;
  if (first) {
    await first(page).click();
    await pause(app);
  }
  await page.evaluate((next) => probe.timeNextPress(next), sight);
  await press(page).click();
  return page.evaluate(async () => (await probe.pressMs) ?? NaN);
}

export const pause = ({ page }: AppDriver) => page.evaluate(() => probe.stillness());
