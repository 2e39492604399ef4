import { UPLOAD_VERIFICATION_DOCUMENT } from '@/app/api/identity';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { Navigation } from '@/app/vocabulary';

/** Registers a stored image as the investor's identity document. */
export function useUploadDwollaVerificationDocuments() {
  const { mutate } = useApiMutation(UPLOAD_VERIFICATION_DOCUMENT, {
    screen: Navigation.UploadImage,
    noPayloadMessage: 'An error occurred',
  });

  return { uploadDwollaVerificationDocuments: mutate };
}
