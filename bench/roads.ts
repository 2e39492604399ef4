import type { Locator, Page } from '@playwright/test';
import type { AppDriver } from '../e2e/support/AppDriver.ts';
import type { AppStart } from '../src/testing/AppStart.ts';
import { byRole, byTestId, type Sight } from './probe.ts';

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
const WITHIN_REACH = 'xpath=self::*[not(ancestor::*[@aria-hidden="true" or @inert])]';
const id = (testId: string) => (page: Page) => page.getByTestId(testId).locator(WITHIN_REACH);
const text = (name: string) => (page: Page) =>
  page.getByText(name, { exact: true }).locator(WITHIN_REACH).last();

const step = (to: string, press: Step['press'], sight = byTestId(to)) => ({ to, press, sight });
const back = (to: string, sight?: Sight) =>
  step(`back to ${to}`, id('backButton'), sight ?? byTestId(to));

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
  ...TO_NUMBER_PAD,
  back('Dashboard'),
  step('ProfileMenu', id('tabMoreButton'), byTestId('profileMenuScreen')),
  step('Dashboard', text('Home')),
];

/** The dashboard lists an account's products once that account is chosen. */
export const PORTFOLIO_ROAD: Step[] = [
  step('the account picker', id('accountDropdown'), byRole('radio', /IRA/)),
  step(
    'one account',
    (page) => page.getByRole('radio', { name: 'Auto Investor Account' }),
    byTestId('Dashboard', /Corbel Portfolio.*LROs/),
  ),
  step('IndexDashboard', text('Corbel Portfolio')),
  back('Dashboard'),
  step('LroDashboard', text('LROs')),
  back('Dashboard'),
];

/** An investment, up to the button that would place it. */
export const INVESTING_ROAD: Step[] = [
  OPEN_TRANSFER_SHEET,
  step('InvestmentProductChoice', id('investPathButton'), byRole('radio', /Corbel/)),
  step('InvestmentAmount', text('Continue'), byTestId('numberPad')),
  {
    ...step('InvestmentConfiguration', text('Continue'), byTestId('currencyInput')),
    first: text('$1,000'),
  },
  step('InvestmentVerification', text('Continue'), byRole('button', /^Invest$/)),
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
