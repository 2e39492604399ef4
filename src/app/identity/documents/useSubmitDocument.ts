import { PRESIGNED_UPLOAD_URL, UPLOAD_VERIFICATION_DOCUMENT } from '@/app/api/identity';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useFailures } from '@/app/frame/requests/useFailures';
import { useLazyApiQuery } from '@/app/frame/requests/useLazyApiQuery';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { Navigation } from '@/app/vocabulary';
import type { Photo } from '@/platform/photos/types';
import { upload } from '@/platform/upload';
import { useKYC } from '../kyc-form/useKYC';
import { hostedDocument } from './hostedDocument';

const NOT_STORED = 'Failed to upload. Try again';
const screen = Navigation.UploadImage;

function failureMessage({ text }: RequestFailure) {
  if (text === NOT_STORED) return NOT_STORED;
  if (text.includes('already been uploaded')) return 'Duplicate upload. Try again';
  return 'Error uploading document. Try again';
}

/** Puts a photo into object storage, at an address from the backend, and then registers it there. */
export function useSubmitDocument() {
  const { imageType, setAreDocumentsSubmitted } = useKYC();
  const { refetchAccounts } = useAccounts();
  const { enqueueSnackbar } = useOverlay();
  const failures = useFailures({ screen });
  const { query: askForAddress } = useLazyApiQuery(PRESIGNED_UPLOAD_URL, {
    screen,
    report: 'generic',
  });
  const { mutate: register } = useApiMutation(UPLOAD_VERIFICATION_DOCUMENT, {
    screen,
    noPayloadMessage: 'An error occurred',
  });
  const { submit, locked, succeeded } = useSubmitGuard();

  async function send({ uri, type }: Photo) {
    const { presignedUploadUrl: address } = await askForAddress({ mimeType: type });
    if (!address) throw failures.generic('noPayload', 'No presigned upload URL');

    const bytes = await upload.readFile(uri).catch((cause: unknown) => {
      throw failures.generic('other', cause);
    });
    const { etag } = await upload.put(address, type, bytes).catch((cause: unknown) => {
      throw new RequestFailure('transport', {
        text: NOT_STORED,
        cause: failures.generic('transport', cause),
      });
    });
    await register({ input: { hostedDocument: hostedDocument(imageType, address, etag) } });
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
