import type { Page } from '@playwright/test';
import { readPage } from './readPage.ts';

const BROKEN_TEXT = /undefined|NaN|Invalid Date|\{\d\}|\bnull\b|\[object Object\]|\b1970\b/;
const FIGURE = /\$\d[\d,]*(\.\d+)?|\d+(\.\d+)?%/g;

const FAILURE_NOTICE =
  /error|went wrong|technical difficulties|^(Refresh|Try Again|Contact Support)$/i;
/** A dash or an ellipsis where a figure would be, or a picker with nothing in it. */
const GAP = /(^|[$(]|= )[-–]($|[%)])|\.\.\.|^Select an item$/;
/** They ask for something, and state nothing. */
const INVITATION = /^(Set up recurring|What amount do you want|Invite a friend|Send Invite)/;

export const figuresIn = (texts: string[]) => texts.flatMap((text) => text.match(FIGURE) ?? []);

/** The figures that turn up more often than in `known`. */
export function addedFigures(figures: string[], known: string[]) {
  const count = (list: string[], figure: string) => list.filter((each) => each === figure).length;
  return [...new Set(figures)].filter((each) => count(figures, each) > count(known, each));
}

/** A failure can take figures away. One that it adds to `soundFigures` was made up. */
export async function flawsOf(page: Page, soundFigures?: string[]) {
  const { texts, labels, overflowing } = await page.evaluate(readPage);
  const broken = [...texts, ...labels].filter((text) => BROKEN_TEXT.test(text));
  const madeUp = soundFigures ? addedFigures(figuresIn(texts), soundFigures) : [];

  return [
    ...broken.map((text) => `broken text: ${text}`),
    ...overflowing.map((name) => `sticks out sideways: ${name}`),
    ...madeUp.map((figure) => `made-up figure: ${figure}`),
  ];
}

/** What a failure made the screen say, beyond that it failed: "You have no disbursements", for one. */
export function falseStatements(texts: string[], soundTexts: string[]) {
  const withoutCounts = soundTexts.map((text) => text.replace(/\s+\(?\d+\)?$/, ''));
  const known = new Set([...soundTexts, ...withoutCounts]);
  const harmless = [FAILURE_NOTICE, GAP, INVITATION];
  return texts.filter((text) => !known.has(text) && !harmless.some((kind) => kind.test(text)));
}
