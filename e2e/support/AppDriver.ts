import { expect, type Page } from '@playwright/test';
import type { Backend } from '../../local-backend/createBackend.ts';
import { DEMO_PASSWORD } from '../../local-backend/seeds/investors.ts';
import type { StandInEvents, StandInState } from '../../src/platform/stand-ins/types.ts';
import { routesBeforeFirstScreen, storesFor, type AppStart } from '../../src/testing/AppStart.ts';
import { paceClicks } from './pace.ts';

/** Starts the app in a page, and does what a person's fingers cannot. */
export class AppDriver {
  readonly page: Page;
  /** What must never turn up in a log, a report, a route, the address bar or plain storage. */
  readonly secrets = new Set([DEMO_PASSWORD]);
  private readonly backend: Backend;
  private readonly origin: string;

  constructor(page: Page, backend: Backend, origin: string) {
    this.page = page;
    this.backend = backend;
    this.origin = origin;
    paceClicks(page);
  }

  async start(start: AppStart = {}) {
    await this.launch(start);
    await this.settle(Boolean(start.as));
    if (start.screen) await this.open(start.screen, start.params);
  }

  /** Starts the app without waiting for its first screen. Gives the script that sets up each start. */
  async launch(start: AppStart = {}) {
    const startScript = await this.page.addInitScript(
      ({ secure, plain, presets }) => {
        globalThis.standInPresets = presets;
        // A restart keeps what the app itself has stored.
        if (sessionStorage.getItem('started')) return;
        Object.assign(sessionStorage, secure, { started: 'yes' });
        Object.assign(localStorage, plain);
      },
      { ...storesFor(start, this.backend), presets: start.standIns },
    );
    await this.page.goto(this.origin);
    return startScript;
  }

  async restart() {
    const signedIn = await this.page.evaluate(() => 'userJwtKey' in sessionStorage);
    await this.page.reload();
    await this.settle(signedIn);
  }

  open(name: string, params?: object) {
    return this.page.evaluate((to) => standIns.navigation?.open(to.name, to.params), {
      name,
      params,
    });
  }

  currentRoute() {
    return this.page.evaluate(() => globalThis.standIns?.navigation?.currentRoute());
  }

  /** Waits until the named screen or flow step is the one shown. */
  expectRoute(name: string) {
    return expect.poll(() => this.currentRoute(), { intervals: [50] }).toBe(name);
  }

  /** A visible button that is ready for a press. A text must be its whole name. */
  button(name: string | RegExp) {
    return this.page
      .getByRole('button', { name, exact: true })
      .and(this.page.locator(':not([aria-busy="true"])'))
      .filter({ visible: true });
  }

  /** The first visible element that holds the text. */
  text(text: string | RegExp) {
    return this.page.getByText(text).filter({ visible: true }).first();
  }

  /** Picks an outcome in the dialog that a stand-in shows. */
  choose(outcome: string) {
    const dialog = this.page.getByTestId('stand-in-dialog');
    return dialog.getByRole('button', { name: outcome, exact: true }).click();
  }

  /** Marks a value as secret and hands it back: `field.fill(app.secret('123-45-6789'))`. */
  secret(value: string) {
    this.secrets.add(value);
    return value;
  }

  setStandIns(changes: Partial<StandInState>) {
    return this.page.evaluate((state) => standIns.set(state), changes);
  }

  /** Delivers a link or a push tap, or changes the app state. */
  emit<Name extends keyof StandInEvents>(name: Name, value: StandInEvents[Name]) {
    const event: [keyof StandInEvents, StandInEvents[keyof StandInEvents]] = [name, value];
    return this.page.evaluate((given) => standIns.emit(...given), event);
  }

  pressBackKey() {
    return this.emit('backKey', undefined);
  }

  /** The arguments of each call that a stand-in recorded under this name. */
  callsTo(name: string) {
    return this.page.evaluate((call) => standIns.callsTo(call), name);
  }

  private async settle(signedIn: boolean) {
    const passing = routesBeforeFirstScreen(signedIn);
    await expect(async () => expect(passing).not.toContain(await this.currentRoute())).toPass({
      intervals: [50],
      timeout: 40_000,
    });
  }
}
