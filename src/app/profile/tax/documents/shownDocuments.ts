import { PdfDocumentTypeName } from '@/app/vocabulary';
import type { TaxDocument } from '../addDataToTaxDocuments';

export function isSnapshot({ type }: TaxDocument) {
  return type === PdfDocumentTypeName.OnDemandTaxSnapshot;
}

/** The newest tax year first, and documents without a year last. */
export function shownDocuments(documents: readonly TaxDocument[], showsSnapshots: boolean) {
  return documents
    .filter((document) => showsSnapshots || !isSnapshot(document))
    .sort((first, second) => (second.taxYear ?? -1) - (first.taxYear ?? -1));
}
