import { expect } from '@playwright/test';
import type { Lab } from './lab.ts';
import { installCommitCounter } from './probe.ts';
import { DASHBOARD_FIGURES, MAIN_ROAD, pause, SIGNED_IN, take } from './roads.ts';

const IDLE_MS = 10_000;
const PAGE_SIZE = 50;

export const countIdleCommits = (lab: Lab) =>
  lab.withPhone({ firstSight: DASHBOARD_FIGURES }, async ({ app, page }) => {
    await page.addInitScript(installCommitCounter);
    await app.launch(SIGNED_IN);
    await page.evaluate(() => probe.startMs);
    await page.waitForLoadState('networkidle');
    await pause(app);

    const before = await page.evaluate(() => reactCommits);
    if (before === 0) throw new Error('React reported no commit at all.');
    await page.waitForTimeout(IDLE_MS);
    return (await page.evaluate(() => reactCommits)) - before;
  });

/** How far into the history any phone has read. */
function pagesLoaded({ backend }: Lab) {
  const requests = backend.requestsTo('getTransactionHistory');
  const pages = requests.filter(({ variables }) => variables.results === PAGE_SIZE);
  return new Set(pages.map(({ variables }) => variables.after)).size;
}

/** The rows that are mounted once the list has been scrolled through each number of rows. */
export const countMountedRows = (lab: Lab, rowCounts: number[]) =>
  lab.withPhone({}, async ({ app, page }) => {
    await app.start({ ...SIGNED_IN, as: 'manyTransactions', screen: 'AccountTransactions' });
    const list = page.getByTestId('transactionList');
    const rows = list.locator('[role="listitem"]');
    await expect(rows).not.toHaveCount(0, { timeout: 30_000 });
    const rowHeight = await rows.first().evaluate((row) => row.getBoundingClientRect().height);

    const mounted: number[] = [];
    for (const rowCount of rowCounts) {
      await list.evaluate(scrollThrough, rowCount * rowHeight);
      await pause(app);
      expect(pagesLoaded(lab) * PAGE_SIZE).toBeGreaterThanOrEqual(rowCount);
      mounted.push(await rows.count());
    }
    return mounted;
  });

/** Runs in the page: flings the list on until its lower edge has passed `depth`. */
async function scrollThrough(list: Element, depth: number) {
  const STALLED_MS = 30_000;
  let movedAt = performance.now();

  while (list.scrollTop + list.clientHeight < depth) {
    const before = list.scrollTop;
    list.scrollTop = Math.min(before + 4 * list.clientHeight, depth);
    // The list looks for its end only on a scroll event, which a finger sends even at the end.
    list.dispatchEvent(new Event('scroll'));
    await new Promise(requestAnimationFrame);

    if (list.scrollTop > before) movedAt = performance.now();
    if (performance.now() - movedAt > STALLED_MS) throw new Error(`The list ends at ${before}.`);
  }
}

/** The bytes that stay on the heap after each number of rounds. The CPU's speed has no part in it. */
export const weighHeap = (lab: Lab, roundCounts: number[]) =>
  lab.withPhone({ firstSight: DASHBOARD_FIGURES, slowdown: 1 }, async ({ app, page, devTools }) => {
    await app.launch(SIGNED_IN);
    await page.evaluate(() => probe.startMs);

    const bytes: number[] = [];
    for (let round = 1; round <= Math.max(...roundCounts); round += 1) {
      for (const step of MAIN_ROAD) await take(app, step);
      if (!roundCounts.includes(round)) continue;

      await pause(app);
      await devTools.send('HeapProfiler.collectGarbage');
      bytes.push((await devTools.send('Runtime.getHeapUsage')).usedSize);
    }
    return bytes;
  });
