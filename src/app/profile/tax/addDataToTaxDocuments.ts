import type { PdfDocument } from '@/app/api/records';

const YEAR_IN_NAME = /^(\d+) Form 1099/;

export type TaxDocument = ReturnType<typeof addDataToTaxDocuments>[number];

function taxYearOf(document: PdfDocument) {
  const snapshotYear = document.__typename === 'OnDemandTaxSnapshot' ? document.taxYear : null;
  const nameYear = YEAR_IN_NAME.exec(document.name ?? '')?.[1];
  return snapshotYear ?? (nameYear ? Number(nameYear) : null);
}

export function addDataToTaxDocuments(documents: readonly PdfDocument[] | null | undefined) {
  return (documents ?? []).map((document) => ({
    ...document,
    taxYear: taxYearOf(document),
    accountNickname: document.account?.nickname || 'Other',
    accountId: document.account?.id,
  }));
}
