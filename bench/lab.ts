import { chromium, type CDPSession, type Page } from '@playwright/test';
import { AppDriver } from '../e2e/support/AppDriver.ts';
import { createBackend } from '../local-backend/createBackend.ts';
import { findChromium } from '../scripts/chromium.ts';
import { serveFolder } from '../scripts/serveFolder.ts';
import { LOCAL_BACKEND_ORIGIN } from '../src/platform/stand-ins/localBackend.ts';
import { installProbe, type Sight } from './probe.ts';

export const CPU_SLOWDOWN = 4;

export type Lab = Awaited<ReturnType<typeof openLab>>;

interface Phone {
  app: AppDriver;
  page: Page;
  devTools: CDPSession;
}

interface PhoneOptions {
  /** Times each start, up to this sight. */
  firstSight?: Sight;
  slowdown?: number;
}

/** A browser, a backend and the two exported builds. */
export async function openLab(folders: { app: string; floor: string }) {
  const backend = createBackend();
  const [api, app, floor] = await Promise.all([
    backend.listen(),
    serveFolder(folders.app),
    serveFolder(folders.floor),
  ]);
  // Intercepting requests, as the journeys do, would add the driver's time to each of them.
  const backendRule = `MAP ${new URL(LOCAL_BACKEND_ORIGIN).host} ${new URL(api.origin).host}`;
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: ['--disable-quic', '--disable-gpu', `--host-resolver-rules=${backendRule}`],
  });

  return {
    backend,
    floorOrigin: floor.origin,

    /** Lends out a slowed page with empty stores and caches. */
    async withPhone<Result>(
      { firstSight, slowdown = CPU_SLOWDOWN }: PhoneOptions,
      measure: (phone: Phone) => Promise<Result>,
    ) {
      const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
      try {
        const devTools = await page.context().newCDPSession(page);
        await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
        await page.addInitScript(installProbe, firstSight);
        return await measure({ app: new AppDriver(page, backend, app.origin), page, devTools });
      } finally {
        await page.close();
      }
    },

    async close() {
      await browser.close();
      await api.close();
      app.close();
      floor.close();
    },
  };
}
