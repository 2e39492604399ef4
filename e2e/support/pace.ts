import { setTimeout as sleep } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';
import { DOUBLE_TAP_MS } from '../../src/platform/double-tap/index.ts';

export const PAUSE_MS = DOUBLE_TAP_MS + 50;

const clicked = new WeakSet<Page>();
let isPaced = false;

/**
 * A person needs a moment to find the next control, once it is ready. Playwright needs none, and the
 * app would take its click for the second of a double tap. It has no hook before a click, so this
 * wraps the methods that all locators share.
 */
export function paceClicks(anyPage: Page) {
  if (isPaced) return;
  isPaced = true;

  const locators: Locator = Object.getPrototypeOf(anyPage.locator('body'));
  for (const name of ['click', 'dblclick'] as const) {
    const click = locators[name];
    locators[name] = async function (this: Locator, options) {
      const page = this.page();
      if (clicked.has(page)) {
        await click.call(this, { ...options, trial: true });
        await sleep(PAUSE_MS);
      }
      await click.call(this, options);
      clicked.add(page);
    };
  }
}

/** Lets the next click come at once, as a person's does on a number pad. */
export function hurry(page: Page) {
  clicked.delete(page);
}
