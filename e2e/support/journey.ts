import { test as base, expect, type Page } from '@playwright/test';
import { createBackend, type Backend } from '../../local-backend/createBackend.ts';
import { findChromium } from '../../scripts/chromium.ts';
import { serveFolder } from '../../scripts/serveFolder.ts';
import { LOCAL_BACKEND_ORIGIN } from '../../src/platform/stand-ins/localBackend.ts';
import { AppDriver } from './AppDriver.ts';

const LOOPBACK = ['127.0.0.1', 'localhost'];
const JWT = /eyJ[\w-]+\.[\w-]+\.[\w-]+/;
/** The services that keep what they are told. */
const RECORDERS = '^(errorReporter|analytics|attribution|observability|featureFlags)\\.';

/** Everything that a secret must stay out of, by where it was found. */
function readExposedPlaces(page: Page) {
  return page.evaluate((recorders) => {
    const { calls = [], navigation } = globalThis.standIns ?? {};
    const withErrors = (_: string, value: unknown) =>
      value instanceof Error ? value.message : value;
    return {
      'the address bar': location.href,
      'plain storage': JSON.stringify(localStorage),
      'route params': JSON.stringify(navigation?.rootState() ?? {}),
      'reports and analytics': JSON.stringify(
        calls.filter((call) => new RegExp(recorders).test(call.name)),
        withErrors,
      ),
    };
  }, RECORDERS);
}

/**
 * Each journey gets a backend of its own. It fails on an uncaught error, on a request that leaves
 * the machine, and on a secret that turns up where none belongs.
 */
export const test = base.extend<{ backend: Backend; app: AppDriver }, { appOrigin: string }>({
  launchOptions: { executablePath: findChromium(), args: ['--disable-quic', '--disable-gpu'] },

  appOrigin: [
    // Playwright reads a fixture's needs from this pattern, so it must be there even when empty.
    async ({}, use) => {
      if (process.env.APP_URL) return use(process.env.APP_URL);
      const server = await serveFolder('dist/web');
      await use(server.origin);
      server.close();
    },
    { scope: 'worker' },
  ],

  backend: async ({ page }, use) => {
    const backend = createBackend();
    const server = await backend.listen();
    await page.route(`${LOCAL_BACKEND_ORIGIN}/**`, (route) =>
      route.continue({ url: route.request().url().replace(LOCAL_BACKEND_ORIGIN, server.origin) }),
    );
    await use(backend);
    // Stops the app, which may still be polling.
    await page.goto('about:blank');
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    await server.close();
  },

  app: async ({ page, backend, appOrigin }, use) => {
    const app = new AppDriver(page, backend, appOrigin);
    const problems: string[] = [];
    const logged: string[] = [];

    page.on('pageerror', (error) => problems.push(`Uncaught: ${error.stack ?? error.message}`));
    page.on('console', (message) => logged.push(message.text()));
    page.on('request', (request) => {
      const { protocol, hostname } = new URL(request.url());
      if (protocol.startsWith('http') && !LOOPBACK.includes(hostname)) {
        problems.push(`A request left the machine: ${request.url()}`);
      }
    });
    // A dev server would reload the page under the journey whenever a file is saved.
    if (process.env.APP_URL) await page.routeWebSocket(/./, () => {});

    await use(app);

    const places = page.url().startsWith(appOrigin) ? await readExposedPlaces(page) : {};
    for (const [place, content] of Object.entries({ ...places, 'the log': logged.join('\n') })) {
      const leaked = [...app.secrets].find((secret) => content.includes(secret));
      if (leaked ?? JWT.test(content)) problems.push(`${leaked ?? 'A token'} is in ${place}`);
    }
    expect(problems).toEqual([]);
  },
});

export { expect };
