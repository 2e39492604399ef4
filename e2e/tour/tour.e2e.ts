import type { Page } from '@playwright/test';
import type { Backend } from '../../local-backend/createBackend.ts';
import type { Fault } from '../../local-backend/server/controls.ts';
import { expect } from '../support/journey.ts';
import { accessibilityFindings } from './accessibilityFindings.ts';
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

const BROKEN_TEXT = /undefined|NaN|Invalid Date|\{\d\}|\bnull\b|\[object Object\]|\b1970\b/;
const FIGURE = /\$\d[\d,]*(\.\d+)?|\d+(\.\d+)?%/g;

/** Set by `npm run tour`, which wants the pictures and not the faults. */
const screenshotFolder = process.env.TOUR_SCREENSHOTS;

const figuresIn = (texts: string[]) => texts.flatMap((text) => text.match(FIGURE) ?? []);

/** A failure can take figures away. One that it adds was made up. */
function addedFigures(figures: string[], soundFigures: string[]) {
  const count = (list: string[], figure: string) => list.filter((each) => each === figure).length;
  return [...new Set(figures)].filter((each) => count(figures, each) > count(soundFigures, each));
}

/** The texts that session replay would record, though they say who an investor is. */
function personalTexts(unmasked: string[], { world }: Backend) {
  const personal = world.users
    .flatMap((user) => [
      user.firstName,
      user.lastName,
      user.email,
      user.phoneNumberE164?.slice(-4),
      user.address.address1,
    ])
    .filter(Boolean);
  const anyOfThem = new RegExp(`\\b(${personal.join('|')})\\b`);
  return unmasked.filter((text) => anyOfThem.test(text));
}

async function flawsOf(page: Page, soundFigures?: string[]) {
  const { texts, labels, overflowing } = await page.evaluate(readPage);
  const broken = [...texts, ...labels].filter((text) => BROKEN_TEXT.test(text));
  const madeUp = soundFigures ? addedFigures(figuresIn(texts), soundFigures) : [];

  return [
    ...broken.map((text) => `broken text: ${text}`),
    ...overflowing.map((name) => `sticks out sideways: ${name}`),
    ...madeUp.map((figure) => `made-up figure: ${figure}`),
  ];
}

for (const [name, stop] of Object.entries<Stop>(STOPS)) {
  test(name, async ({ app, backend, page }) => {
    // It starts the app up to four times.
    test.slow();
    const visitor = new Visitor(app, backend, name, stop);

    await page.setViewportSize(PHONE);
    const requestCount = await visitor.arrive();
    const { texts, unmasked } = await page.evaluate(readPage);
    const soundFigures = figuresIn(texts);
    expect.soft(personalTexts(unmasked, backend), 'unmasked for session replay').toEqual([]);
    expect.soft(await accessibilityFindings(page), 'accessibility').toEqual([]);

    for (const size of [PHONE, SMALL_PHONE]) {
      const label = `${size.width}x${size.height}`;
      await page.setViewportSize(size);
      await visitor.settle();
      await expect.soft.poll(() => flawsOf(page), label).toEqual([]);
      if (screenshotFolder)
        await page.screenshot({ path: `${screenshotFolder}/${label}/${name}.png` });
    }
    if (screenshotFolder || requestCount === 0) return;

    await page.setViewportSize(PHONE);
    for (const [label, fault] of Object.entries(FAULTS)) {
      await test.step(label, async () => {
        await visitor.arrive(fault);
        await expect.soft.poll(() => flawsOf(page, soundFigures), label).toEqual([]);
      });
    }
  });
}
