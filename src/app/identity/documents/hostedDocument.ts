import type { HostedDocumentInput } from '@/app/api/generated/operations';
import { HostedDocumentDocument, ImageTypeRadioButton } from '@/app/vocabulary';

const S3_ADDRESS = /^https:\/\/([^./]+)\.s3\.[^/]*\/([^?]*)/;

function formatImageType(label: string) {
  if (label === ImageTypeRadioButton.Passport) return HostedDocumentDocument.Passport;
  if (label === ImageTypeRadioButton.StateIDCard) return HostedDocumentDocument.IdentityCard;
  return HostedDocumentDocument.License;
}

/** Both parts are empty when the bucket is not the first label of the host. */
function dissectS3Url(address: string) {
  const [, bucket = '', key = ''] = S3_ADDRESS.exec(address) ?? [];
  return { bucket, key };
}

/** Tells the backend where an uploaded image lies and what it shows. */
export function hostedDocument(
  imageType: string,
  address: string,
  etag: string | undefined,
): HostedDocumentInput {
  return { documentType: formatImageType(imageType), ...dissectS3Url(address), etag };
}
