import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { lightTheme } from '../../src/app/ui/theme/lightTheme.ts';

const { colors } = lightTheme;

/** The brand's fixed colours that fall short of the contrast asked for, as text and background. */
const BRAND_PAIRS = [
  [colors.white, colors.primary],
  [colors.primary, colors.background],
  [colors.white, colors.hyperlink],
  [colors.hyperlink, colors.background],
  [colors.white, colors.accent3],
  [colors.accent5, colors.background],
  [colors.debitTransaction, colors.background],
  [colors.accent2, colors.background],
  // The subtitle of an onboarding answer.
  ['#838696', colors.backgroundSecondary],
].map((pair) => pair.join(' on ').toLowerCase());

/** Runs in the browser. Axe gives up on the contrast of a text that has anything lying over it. */
function hideEmptyLayers() {
  for (const layer of document.querySelectorAll('div')) {
    const { position, pointerEvents, backgroundColor } = getComputedStyle(layer);
    const isClear = pointerEvents === 'none' && backgroundColor === 'rgba(0, 0, 0, 0)';
    if (position === 'absolute' && isClear && !layer.hasChildNodes()) layer.style.display = 'none';
  }
}

/** Axe's serious and critical findings. */
export async function accessibilityFindings(page: Page) {
  await page.evaluate(hideEmptyLayers);
  const { violations } = await new AxeBuilder({ page })
    .options({ resultTypes: ['violations'] })
    // The other mode opens a second page for every check, which only frames need.
    .setLegacyMode()
    .analyze();

  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes.flatMap(({ html, any: [check] }) => {
        const element = html.replace(/ (class|style)="[^"]*"/g, '');
        if (id !== 'color-contrast') return `${id}: ${element}`;

        const pair = `${check?.data.fgColor} on ${check?.data.bgColor}`;
        return BRAND_PAIRS.includes(pair) ? [] : `${id}, ${pair}: ${element}`;
      }),
    );
}
