import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { mayBeIgnored } from '@/app/frame/requests/mayBeIgnored';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { DarkFlag, Navigation, SnackbarType, strings } from '@/app/vocabulary';
import { links } from '@/platform/links';
import type { TaxDocument } from '../addDataToTaxDocuments';
import { useTaxInformation } from '../useTaxInformation';
import { isSnapshot, shownDocuments } from './shownDocuments';

const { TAX_CENTER } = strings;

export function useTaxDocuments() {
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const { taxDocuments, taxDocumentsError, refetchTaxDocuments, loading, requestPdfDownloadLink } =
    useTaxInformation();
  const { submit } = useSubmitGuard({ repeatable: true });
  const showsSnapshots = getBooleanFeatureFlag(DarkFlag.ShowConsolidated1099FormLink);

  const emailLink = ({ id }: TaxDocument) =>
    submit(() => requestPdfDownloadLink({ input: { id: Number(id) } }), {
      onSuccess: () =>
        enqueueSnackbar({ type: SnackbarType.Success, body: TAX_CENTER.SUCCESS_MESSAGE }),
      onFailure: ({ text, handled }) =>
        handled || navigation.navigate(Navigation.Error, { message: text }),
    });

  /** A snapshot is read on the web; any other document is sent by e-mail. */
  function getDocument(document: TaxDocument) {
    if (isSnapshot(document)) void mayBeIgnored(links.open(TAX_CENTER.ON_DEMAND.DOWNLOAD_PAGE));
    else void emailLink(document);
  }

  return {
    documents: shownDocuments(taxDocuments, showsSnapshots),
    loading,
    error: taxDocumentsError,
    reload: refetchTaxDocuments,
    getDocument,
  };
}
