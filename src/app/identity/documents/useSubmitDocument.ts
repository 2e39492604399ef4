import { useRef } from 'react';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { KycState } from '@/app/vocabulary';
import type { Photo } from '@/platform/photos/types';
import { useKYC } from '../kyc-form/useKYC';
import { useSubmitForReview } from '../waiting/useSubmitForReview';
import { hostedDocument } from './hostedDocument';
import { useUploadDwollaVerificationDocuments } from './useUploadDwollaVerificationDocuments';
import { NOT_STORED, useUploadImage } from './useUploadImage';

const { Pending, InformationRequired, ActiveHasCompletedKyc } = KycState;

function failureMessage({ text }: RequestFailure) {
  if (text === NOT_STORED) return NOT_STORED;
  if (text.includes('already been uploaded')) return 'Duplicate upload. Try again';
  return 'Error uploading document. Try again';
}

/** Stores a photo and registers it with the backend, once. */
export function useSubmitDocument() {
  const { imageType, setAreDocumentsSubmitted } = useKYC();
  const { enqueueSnackbar, removeSnackbarById } = useOverlay();
  const { uploadImage } = useUploadImage();
  const { uploadDwollaVerificationDocuments } = useUploadDwollaVerificationDocuments();
  const snackbarId = useRef('');
  const { submitForReview, submitting } = useSubmitForReview(
    [Pending, InformationRequired, ActiveHasCompletedKyc],
    () => {
      setAreDocumentsSubmitted(true);
      removeSnackbarById(snackbarId.current);
    },
  );

  async function send(photo: Photo) {
    const { address, etag } = await uploadImage(photo);
    const input = { hostedDocument: hostedDocument(imageType, address, etag) };
    await uploadDwollaVerificationDocuments({ input });
  }

  const submitDocument = (photo: Photo) =>
    submitForReview(
      () => send(photo),
      (failure) => {
        snackbarId.current = enqueueSnackbar({ body: failureMessage(failure) });
      },
    );

  return { submitDocument, submitting };
}
