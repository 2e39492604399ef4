import {
  CreateTaxPayerDocument,
  RequestPdfDownloadLinkDocument,
  TaxDocumentsDocument,
  TaxPayerDocument,
  UpdateTaxPayerDocument,
} from '@/app/api/generated/operations';
import { failureText } from '@/app/frame/requests/failureText';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { addDataToTaxDocuments } from './addDataToTaxDocuments';

const CHANGES_PAYER = { recheckQueries: [TaxPayerDocument] };

/** The user's tax payer and documents, as they were when the calling screen opened. */
export function useTaxInformation() {
  // Without an account, the backend answers with the signed-in user's tax payer.
  const payer = useApiQuery(TaxPayerDocument, {
    variables: { accountSecureId: '' },
    report: 'generic',
  });
  const documents = useApiQuery(TaxDocumentsDocument, { report: 'none' });
  const creation = useApiMutation(CreateTaxPayerDocument, CHANGES_PAYER);
  const update = useApiMutation(UpdateTaxPayerDocument, CHANGES_PAYER);
  const linkRequest = useApiMutation(RequestPdfDownloadLinkDocument);

  return {
    taxPayer: payer.data?.taxPayer ?? null,
    taxDocuments: addDataToTaxDocuments(documents.data?.pdfDocuments?.pdfDocuments),
    loading: [payer, documents, creation, update, linkRequest].some(({ loading }) => loading),
    /** The backend has said whether there is a tax payer. */
    isTaxPayerKnown: payer.data !== undefined,
    taxPayerError: failureText(payer.failure),
    refetchTaxPayer: payer.refetch,
    taxDocumentsError: failureText(documents.failure),
    refetchTaxDocuments: documents.refetch,
    createTaxPayer: creation.mutate,
    updateTaxPayer: update.mutate,
    requestPdfDownloadLink: linkRequest.mutate,
  };
}
