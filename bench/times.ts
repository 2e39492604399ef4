import type { Page } from '@playwright/test';
import type { AppDriver } from '../e2e/support/AppDriver.ts';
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

const key = (name: string, amount: string): Step => ({
  to: amount,
  press: (page) => page.getByTestId('numberPad').getByLabel(name, { exact: true }),
  sight: { selector: `[data-testid="numberPadAmount"][aria-label="${amount}"]` },
});

const TYPING = [
  key('1', '$1'),
  key('2', '$12'),
  key('5', '$125'),
  key('0', '$1,250'),
  key('Decimal point', '$1,250.'),
  key('7', '$1,250.7'),
  key('Delete', '$1,250.'),
  key('Delete', '$1,250'),
  key('Delete', '$125'),
  key('9', '$1,259'),
];

/** The keys follow one another without a pause, while the last digit is still sliding in. */
export const timeKeys = (lab: Lab) =>
  lab.withPhone({ firstSight: DASHBOARD_FIGURES }, async ({ app, page }) => {
    await app.launch(SIGNED_IN);
    await startMs(page);
    await timeRoad(app, TO_NUMBER_PAD);
    await pause(app);

    const presses: Press[] = [];
    for (const step of TYPING) presses.push({ to: step.to, ms: await take(app, step) });
    return presses;
  });
