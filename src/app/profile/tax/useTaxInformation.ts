import {
  CREATE_TAX_PAYER,
  REQUEST_PDF_DOWNLOAD_LINK,
  TAX_DOCUMENTS,
  TAX_PAYER,
  UPDATE_TAX_PAYER,
} from '@/app/api/tax';
import { failureText } from '@/app/frame/requests/failureText';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { addDataToTaxDocuments } from './addDataToTaxDocuments';

/** The user's tax payer and documents, as they were when the calling screen opened. */
export function useTaxInformation() {
  // Without an account, the backend answers with the signed-in user's tax payer.
  const payer = useApiQuery(TAX_PAYER, { variables: { accountSecureId: '' }, report: 'generic' });
  const documents = useApiQuery(TAX_DOCUMENTS, { report: 'none' });
  const creation = useApiMutation(CREATE_TAX_PAYER);
  const update = useApiMutation(UPDATE_TAX_PAYER);
  const linkRequest = useApiMutation(REQUEST_PDF_DOWNLOAD_LINK);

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
