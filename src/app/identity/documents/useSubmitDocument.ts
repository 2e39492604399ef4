import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import type { Photo } from '@/platform/photos/types';
import { useKYC } from '../kyc-form/useKYC';
import { hostedDocument } from './hostedDocument';
import { useUploadDwollaVerificationDocuments } from './useUploadDwollaVerificationDocuments';
import { NOT_STORED, useUploadImage } from './useUploadImage';

function failureMessage({ text }: RequestFailure) {
  if (text === NOT_STORED) return NOT_STORED;
  if (text.includes('already been uploaded')) return 'Duplicate upload. Try again';
  return 'Error uploading document. Try again';
}

/** Stores a photo and registers it with the backend, once. */
export function useSubmitDocument() {
  const { imageType, setAreDocumentsSubmitted } = useKYC();
  const { refetchAccounts } = useAccounts();
  const { enqueueSnackbar } = useOverlay();
  const { uploadImage } = useUploadImage();
  const { uploadDwollaVerificationDocuments } = useUploadDwollaVerificationDocuments();
  const { submit, locked, succeeded } = useSubmitGuard();
  useStayOnScreen(locked);

  async function send(photo: Photo) {
    const { address, etag } = await uploadImage(photo);
    const input = { hostedDocument: hostedDocument(imageType, address, etag) };
    await uploadDwollaVerificationDocuments({ input });
  }

  const submitDocument = (photo: Photo) =>
    submit(() => send(photo), {
      async onSuccess() {
        setAreDocumentsSubmitted(true);
        // The backend has the document whether or not this read succeeds.
        await Promise.allSettled([refetchAccounts()]);
      },
      onFailure: (failure) => failure.handled || enqueueSnackbar({ body: failureMessage(failure) }),
    });

  return { submitDocument, submitting: locked, isSubmitted: succeeded };
}
