import type { PdfDocument } from '@/app/api/records';
import { strings } from '@/app/vocabulary';
import { addDataToTaxDocuments } from '../addDataToTaxDocuments';
import { seasonTexts } from './seasonTexts';
import { shownDocuments } from './shownDocuments';

const { EMAIL_WHEN_AVAILABLE } = strings.TAX_CENTER;

const form = (id: string, name: string | null): PdfDocument => ({
  __typename: 'PdfTaxForm',
  type: 'PDF_TAX_FORM',
  maybeTaxYear: 2030,
  ...{ id, name, account: null },
});
const snapshot = (id: string, name: string, taxYear: number | null): PdfDocument => ({
  __typename: 'OnDemandTaxSnapshot',
  type: 'ON_DEMAND_TAX_SNAPSHOT',
  ...{ id, name, taxYear, account: null },
});

test('documents are listed by year, those without one last, and snapshots only on request', () => {
  const documents = addDataToTaxDocuments([
    form('a', null),
    form('b', '2022 Form 1099-INT'),
    form('c', 'Corrected 2024 Form 1099'),
    snapshot('d', '2021 Form 1099', 2025),
    form('e', '2023 Form 1099-INT'),
    snapshot('f', '2023 Form 1099', null),
  ]);
  const order = (showsSnapshots: boolean) =>
    shownDocuments(documents, showsSnapshots).map(({ id }) => id);

  expect(order(true)).toEqual(['d', 'e', 'f', 'b', 'a', 'c']);
  expect(order(false)).toEqual(['e', 'b', 'a', 'c']);
  expect(documents[0]?.accountNickname).toBe('Other');
});

test.each([
  [1, 2025, 'Your 2025 tax documents are now available.', expect.stringMatching(/^For 2025 /)],
  [1, 2024, expect.stringMatching(/^Your 2025 .* will be/), EMAIL_WHEN_AVAILABLE],
  [2, null, null, EMAIL_WHEN_AVAILABLE],
  [6, 2025, null, EMAIL_WHEN_AVAILABLE],
  [9, 2026, null, expect.stringMatching(/^For 2026 /)],
  [10, 2025, expect.stringMatching(/^Your 2026 .* will be/), EMAIL_WHEN_AVAILABLE],
])('in month %i of 2026, with documents up to %s', (month, newestYear, banner, detail) => {
  expect(seasonTexts(new Date(2026, month - 1, 1), newestYear)).toEqual({ banner, detail });
});
