import { expect, type Request } from '@playwright/test';
import type { Backend } from '../../local-backend/createBackend.ts';
import type { Fault } from '../../local-backend/server/controls.ts';
import type { AppDriver } from '../support/AppDriver.ts';
import { readPage } from './readPage.ts';
import type { Stop } from './Stop.ts';

/** Without these there is no session, and so no first screen to look at. */
const SESSION_OPERATIONS = ['AccountsIds', 'Accounts', 'ContactInformationVerified'];

/** Takes the app to one stop, as often as asked, each time from a fresh start. */
export class Visitor {
  private readonly app: AppDriver;
  private readonly backend: Backend;
  private readonly name: string;
  private readonly stop: Stop;
  private readonly inFlight = new Set<Request>();
  private params: object | undefined;

  constructor(app: AppDriver, backend: Backend, name: string, stop: Stop) {
    this.app = app;
    this.backend = backend;
    this.name = name;
    this.stop = stop;

    app.page.on('request', (request) => this.inFlight.add(request));
    app.page.on('requestfinished', (request) => this.inFlight.delete(request));
    app.page.on('requestfailed', (request) => this.inFlight.delete(request));
    backend.holdProgress();
  }

  /** Opens the screen, with its own requests failing if so asked. Gives their names. */
  async arrive(fault?: Fault) {
    const { app, backend, stop } = this;
    backend.heal();
    stop.prepare?.(backend);
    this.params = typeof stop.params === 'function' ? await stop.params(backend) : stop.params;
    if (!stop.isFirst) await this.approach();

    const isOwn = ({ operationName }: { operationName: string }) =>
      !stop.isFirst || !SESSION_OPERATIONS.includes(operationName);
    const sentBefore = backend.requests.length;
    if (fault) backend.fail(isOwn, fault);

    await (stop.isFirst ? this.launch() : this.enter());
    // A failure may rightly lead to another screen.
    if (!fault && stop.shows !== null) await app.expectRoute(stop.shows ?? this.name);
    await this.settle();
    const sent = stop.isWaitingPage ? [] : backend.requests.slice(sentBefore).filter(isOwn);
    return [...new Set(sent.map(({ operationName }) => operationName))];
  }

  /** Leaves the screen and opens it again while these queries fail. Gives whether all were asked. */
  async revisit(queries: string[]) {
    const { backend, stop } = this;
    await (stop.isFirst ? this.cover() : this.goBack());

    const sentBefore = backend.requests.length;
    for (const query of queries) backend.fail(query, { status: 500 });
    await (stop.isFirst ? this.goBack() : this.enter());
    await this.settle();
    backend.heal();
    const sent = backend.requests.slice(sentBefore).map(({ operationName }) => operationName);
    return queries.every((query) => sent.includes(query));
  }

  /** Looks at another screen, and comes back to this one as it was left. */
  async refocus() {
    await this.cover();
    await this.goBack();
  }

  /** Waits until nothing is in flight, something is drawn, and no spinner or veil is left. */
  async settle() {
    let before: unknown;
    const pending = async () => {
      const wasBusy = this.inFlight.size > 0;
      await this.app.page.evaluate(untilIdle);
      const page = await this.app.page.evaluate(readPage);
      const isChanging = before !== (before = JSON.stringify(page));

      if (this.stop.isWaitingPage) return page.loaders > 0 ? 'nothing' : 'a spinner to show';
      if (wasBusy || this.inFlight.size > 0) return 'the requests to end';
      if (page.loaders > 0) return 'a spinner, a placeholder or the veil to go';
      if (page.isBlank) return 'a blank screen to fill';
      return isChanging ? 'the screen to stop changing' : 'nothing';
    };
    await expect
      .poll(pending, { message: 'Still waiting for', intervals: [30], timeout: 40_000 })
      .toBe('nothing');
  }

  private enter() {
    return this.stop.enter?.(this.app) ?? this.app.open(this.name, this.params);
  }

  private async cover() {
    await this.app.open('LegalNotice');
    await this.app.expectRoute('LegalNotice');
    await this.settle();
  }

  private async goBack() {
    await this.app.page.evaluate(() => standIns.navigation?.goBack());
    await this.settle();
  }

  private async launch() {
    const { app, backend } = this;
    const { as, standIns, stored } = this.stop;
    await app.page.goto('about:blank');
    this.inFlight.clear();
    const startScript = await app.launch({
      as,
      // The prompt for notifications would cover the screen.
      standIns: { pushPermission: 'granted', ...standIns },
      stored: typeof stored === 'function' ? stored(backend) : stored,
    });
    await startScript.dispose();
  }

  private async approach() {
    const { app, stop } = this;
    await this.launch();
    await this.settle();
    if (!stop.from) return;

    await app.open(stop.from.screen, stop.from.params);
    await this.settle();
    if (!stop.approach) return;

    await stop.approach(app);
    await this.settle();
  }
}

/** Runs in the browser: lets it draw, and finish the work that it has queued. */
async function untilIdle() {
  await document.fonts.ready;
  await new Promise(requestAnimationFrame);
  await new Promise((resolve) => requestIdleCallback(resolve, { timeout: 500 }));
}
