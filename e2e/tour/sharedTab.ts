import type { Page } from '@playwright/test';
import { test as journey } from '../support/journey.ts';

/** Runs in the browser, before the app's code and before the script that fills the stores. */
function wipeStores() {
  if (location.protocol === 'about:') return;
  sessionStorage.clear();
  localStorage.clear();
}

/**
 * A journey in a tab that its worker keeps, where every start is that of a fresh install. A tab
 * that has compiled the app once starts it in half the time.
 */
export const test = journey.extend<object, { tab: Page }>({
  tab: [
    async ({ browser }, use) => {
      const tab = await browser.newPage();
      await tab.addInitScript(wipeStores);
      await use(tab);
      await tab.close();
    },
    { scope: 'worker' },
  ],

  page: async ({ tab }, use) => {
    await use(tab);
    await tab.removeAllListeners(undefined, { behavior: 'wait' });
  },
});
