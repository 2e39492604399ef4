import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useWhenInView } from '@/app/frame/navigation/useWhenInView';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { KycState, Navigation, NavigationState } from '@/app/vocabulary';
import type { Photo } from '@/platform/photos/types';
import { useKYC } from '../kyc-form/useKYC';
import { useSubmitForReview } from '../waiting/useSubmitForReview';
import { hostedDocument } from './hostedDocument';
import { useUploadDwollaVerificationDocuments } from './useUploadDwollaVerificationDocuments';
import { NOT_STORED, useUploadImage } from './useUploadImage';

const { ActiveHasCompletedKyc, ActiveHasNotCompletedKyc, Broken, InformationRequired, Pending } =
  KycState;

function failureMessage({ text }: RequestFailure) {
  if (text === NOT_STORED) return NOT_STORED;
  if (text.includes('already been uploaded')) return 'Duplicate upload. Try again';
  return 'Error uploading document. Try again';
}

/** Stores a photo and registers it with the backend, once. */
export function useSubmitDocument() {
  const { kycState } = useAccounts();
  const { imageType, setAreDocumentsSubmitted } = useKYC();
  const { enqueueSnackbar, removeSnackbars } = useOverlay();
  const { uploadImage } = useUploadImage();
  const { uploadDwollaVerificationDocuments } = useUploadDwollaVerificationDocuments();
  const navigation = useAppNavigation();
  const { setNavigationState, setIncludeKYCFlow } = useNavigationContext();
  const { submitForReview, submitting } = useSubmitForReview(
    [Pending, InformationRequired, ActiveHasCompletedKyc],
    () => {
      setAreDocumentsSubmitted(true);
      removeSnackbars();
    },
  );

  // No document is asked for any more, and none is being looked at. The user goes on as after a log-in.
  const isWithdrawn = kycState === ActiveHasNotCompletedKyc || kycState === Broken;
  useWhenInView(isWithdrawn && !submitting, () => {
    removeSnackbars();
    void setNavigationState(NavigationState.SignedIn);
    setIncludeKYCFlow(false);
    navigation.reset({ name: Navigation.PostLoginLoading });
  });

  async function send(photo: Photo) {
    const { address, etag } = await uploadImage(photo);
    const input = { hostedDocument: hostedDocument(imageType, address, etag) };
    await uploadDwollaVerificationDocuments({ input });
  }

  const submitDocument = (photo: Photo) =>
    submitForReview(
      () => send(photo),
      (failure) => enqueueSnackbar({ body: failureMessage(failure) }),
    );

  return { submitDocument, submitting };
}
