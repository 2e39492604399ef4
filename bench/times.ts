import type { Page } from '@playwright/test';
import type { AppDriver } from '../e2e/support/AppDriver.ts';
import { hurry } from '../e2e/support/pace.ts';
import type { Lab } from './lab.ts';
import { byTestId } from './probe.ts';
import {
  DASHBOARD_FIGURES,
  INVESTING_ROAD,
  LANDING,
  MAIN_ROAD,
  pause,
  PORTFOLIO_ROAD,
  SIGNED_IN,
  SIGNED_OUT_ROAD,
  take,
  TO_NUMBER_PAD,
  type Step,
} from './roads.ts';

export interface Press {
  to: string;
  ms: number;
}

const startMs = (page: Page) => page.evaluate(async () => (await probe.startMs) ?? NaN);

export const timeFloor = (lab: Lab) =>
  lab.withPhone({ firstSight: byTestId('floor') }, async ({ page }) => {
    await page.goto(lab.floorOrigin);
    return startMs(page);
  });

/** Ends when the buttons take a press. Their entrance animation has yet to play. */
export const timeColdStart = (lab: Lab) =>
  lab.withPhone({ firstSight: LANDING }, async ({ app, page }) => {
    await app.launch({ withoutAppToken: true });
    return startMs(page);
  });

/** A new process with a stored session. A reload would find the code already compiled. */
export const timeRestart = (lab: Lab) =>
  lab.withPhone({ firstSight: DASHBOARD_FIGURES }, async ({ app, page }) => {
    await app.launch(SIGNED_IN);
    return startMs(page);
  });

async function timeRoad(app: AppDriver, road: Step[]) {
  const presses: Press[] = [];
  for (const step of road) {
    await pause(app);
    presses.push({ to: step.to, ms: await take(app, step) });
  }
  return presses;
}

/** Each screen is opened for the first time, so its code may have to load. */
export async function timePresses(lab: Lab) {
  const signedOut = await lab.withPhone({ firstSight: LANDING }, async ({ app, page }) => {
    await app.launch();
    await startMs(page);
    return timeRoad(app, SIGNED_OUT_ROAD);
  });
  const signedIn = await lab.withPhone({ firstSight: DASHBOARD_FIGURES }, async ({ app, page }) => {
    await app.launch(SIGNED_IN);
    await startMs(page);
    return timeRoad(app, [...MAIN_ROAD, ...PORTFOLIO_ROAD, ...INVESTING_ROAD]);
  });
  return [...signedOut, ...signedIn];
}

const AMOUNT = '[data-testid="numberPadAmount"]';
// The pad opens on a preset amount. Each of these keys changes what it shows.
const KEYS = ['Delete', '2', '5', 'Decimal point', '7', 'Delete', 'Delete', 'Delete', '9', '0'];

async function timeKey(app: AppDriver, key: string): Promise<Press> {
  const shown = await app.page.locator(AMOUNT).getAttribute('aria-label');
  const to = `the amount after ${key}`;
  const sight = { selector: `${AMOUNT}:not([aria-label="${shown}"])` };
  const press = (page: Page) => page.locator(`[data-testid="numberPad"] [aria-label="${key}"]`);
  hurry(app.page);
  return { to, ms: await take(app, { to, press, sight }) };
}

/** The keys follow one another without a pause, while the last digit is still sliding in. */
export const timeKeys = (lab: Lab) =>
  lab.withPhone({ firstSight: DASHBOARD_FIGURES }, async ({ app, page }) => {
    await app.launch(SIGNED_IN);
    await startMs(page);
    await timeRoad(app, TO_NUMBER_PAD);
    await pause(app);

    const presses: Press[] = [];
    for (const key of KEYS) presses.push(await timeKey(app, key));
    return presses;
  });
