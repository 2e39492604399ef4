import { UploadVerificationDocumentDocument } from '@/app/api/generated/operations';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { Navigation } from '@/app/vocabulary';

/** Registers a stored image as the investor's identity document. */
export function useUploadDwollaVerificationDocuments() {
  const { mutate } = useApiMutation(UploadVerificationDocumentDocument, {
    screen: Navigation.UploadImage,
    noPayloadMessage: 'An error occurred',
  });

  return { uploadDwollaVerificationDocuments: mutate };
}
