import { PresignedUploadUrlDocument } from '@/app/api/generated/operations';
import { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useFailures } from '@/app/frame/requests/useFailures';
import { useLazyApiQuery } from '@/app/frame/requests/useLazyApiQuery';
import { Navigation } from '@/app/vocabulary';
import type { Photo } from '@/platform/photos/types';
import { upload } from '@/platform/upload';

export const NOT_STORED = 'Failed to upload. Try again';

/** Puts a photo into object storage, at an address that the backend hands out. */
export function useUploadImage() {
  const reporting = { screen: Navigation.UploadImage, report: 'generic' } as const;
  const { query } = useLazyApiQuery(PresignedUploadUrlDocument, reporting);
  const failures = useFailures(reporting);

  async function uploadImage({ uri, type }: Photo) {
    const { presignedUploadUrl: address } = await query({ mimeType: type });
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
    return { address, etag };
  }

  return { uploadImage };
}
