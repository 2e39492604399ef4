import { field } from './support/identitySteps.ts';
import { expect, test } from './support/journey.ts';

const PHONE = { as: 'funded', screen: 'EditMobilePhone' } as const;
const KYC = { as: 'kycNotCompleted', screen: 'KycFlow' } as const;

// Each edit starts with the caret at the bar.
for (const [start, label, before, keys, after] of [
  [PHONE, 'Phone number', '(404|) 555-0123', 'Backspace 7', '(407) 555-0123'],
  [PHONE, 'Phone number', '(2|12) 555-0123', 'Backspace 3', '(312) 555-0123'],
  [KYC, 'Phone Number', '(404) |555-0123', 'Backspace Backspace 7', '(407) 555-0123'],
  [KYC, 'Phone Number', '(404) |555-0', '5 1 2 End ArrowLeft Delete 9', '(404) 512-5559'],
  [KYC, 'Social Security Number or ITIN', '123-45|-6789', 'Backspace 0', '123-40-6789'],
] as const) {
  test(`${label}: ${keys} in ${before} gives ${after}`, async ({ app }) => {
    await app.start(start);
    const input = field(app, label);
    await input.fill(before.replace('|', ''));
    await input.evaluate(
      (element: HTMLInputElement, caret) => element.setSelectionRange(caret, caret),
      before.indexOf('|'),
    );

    for (const key of keys.split(' ')) await app.page.keyboard.press(key);
    await expect(input).toHaveValue(after);
  });
}
