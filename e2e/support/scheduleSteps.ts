import type { Locator } from '@playwright/test';
import type { AppDriver } from './AppDriver.ts';

export async function pickDay(app: AppDriver, field: RegExp, day: string) {
  await app.page.getByLabel(field).filter({ visible: true }).last().click();
  await app.button('Save').waitFor();
  const cell = app.page.getByTestId(`day-${day}`);
  if (!(await cell.isVisible())) await app.button('Next month').click();
  await cell.click();
  await app.button('Save').click();
}

export async function swipeOpen(app: AppDriver, row: Locator) {
  await row.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await row.boundingBox()) ?? {};
  await app.page.mouse.move(x + width - 20, y + height / 2);
  await app.page.mouse.down();
  await app.page.mouse.move(x + 20, y + height / 2, { steps: 10 });
  await app.page.mouse.up();
}

export async function swipeTo(app: AppDriver, row: Locator, action: 'Cancel' | 'Edit') {
  await swipeOpen(app, row);
  await row.getByRole('button', { name: action }).click();
}
