import type { Page } from '@playwright/test';
import type { Fault } from '../../local-backend/server/controls.ts';
import { expect } from '../support/journey.ts';
import { accessibilityFindings } from './accessibilityFindings.ts';
import { addedFigures, falseStatements, figuresIn, flawsOf } from './flaws.ts';
import { personalTexts } from './personalTexts.ts';
import { readPage } from './readPage.ts';
import { test } from './sharedTab.ts';
import type { Stop } from './Stop.ts';
import { STOPS } from './stops.ts';
import { Visitor } from './Visitor.ts';

const PHONE = { width: 390, height: 844 };
const SMALL_PHONE = { width: 320, height: 568 };

const FAULTS: Record<string, Fault> = {
  'status 500': { status: 500 },
  'dropped connection': 'dropped',
  'null answers': 'nullPayload',
};

/** Set by `npm run tour`, which wants the pictures and not the faults. */
const screenshotFolder = process.env.TOUR_SCREENSHOTS;

/**
 * Opens the screen again with each query failing alone, and then with all of them failing. Gives the
 * figures that stand after that.
 */
async function failSecondVisits(visitor: Visitor, page: Page, queries: string[]) {
  const read = () => page.evaluate(readPage);
  const sound = await read();
  const lostTexts = async () => {
    const { frontTexts } = await read();
    return sound.frontTexts.filter((text) => !frontTexts.includes(text));
  };

  for (const query of queries) {
    await test.step(`${query} fails on a second visit`, async () => {
      await visitor.revisit([query]);
      await expect.soft.poll(() => flawsOf(page, figuresIn(sound.texts)), query).toEqual([]);
      expect.soft(falseStatements((await read()).frontTexts, sound.frontTexts), query).toEqual([]);

      if ((await lostTexts()).length === 0) return;
      await visitor.refocus();
      await expect.soft.poll(lostTexts, `${query} is asked again`).toEqual([]);
    });
  }

  const wereAllAsked = await visitor.revisit(queries);
  return wereAllAsked ? figuresIn((await read()).frontTexts) : [];
}

for (const [name, stop] of Object.entries<Stop>(STOPS)) {
  test(name, async ({ app, backend, page }) => {
    // It starts the app up to four times.
    test.slow();
    const visitor = new Visitor(app, backend, name, stop);

    await page.setViewportSize(PHONE);
    const queries = await visitor.arrive();
    const { texts, unmasked } = await page.evaluate(readPage);
    const soundFigures = figuresIn(texts);
    expect.soft(personalTexts(unmasked, backend), 'unmasked for session replay').toEqual([]);
    // A text that is still fading in has too little contrast.
    await expect.soft.poll(() => accessibilityFindings(page), 'accessibility').toEqual([]);

    for (const size of [PHONE, SMALL_PHONE]) {
      const label = `${size.width}x${size.height}`;
      await page.setViewportSize(size);
      await visitor.settle();
      await expect.soft.poll(() => flawsOf(page), label).toEqual([]);
      if (screenshotFolder)
        await page.screenshot({ path: `${screenshotFolder}/${label}/${name}.png` });
    }
    if (screenshotFolder || queries.length === 0) return;

    await page.setViewportSize(PHONE);
    await visitor.settle();
    const remainingFigures = stop.isSeenOnce ? [] : await failSecondVisits(visitor, page, queries);

    for (const [label, fault] of Object.entries(FAULTS)) {
      await test.step(label, async () => {
        await visitor.arrive(fault);
        await expect.soft.poll(() => flawsOf(page, soundFigures), label).toEqual([]);
      });
    }

    // What a failed first visit cannot show, a failed second one has kept from before.
    const firstFigures = figuresIn((await page.evaluate(readPage)).frontTexts);
    expect.soft(addedFigures(remainingFigures, firstFigures), 'stale figures').toEqual([]);
  });
}
