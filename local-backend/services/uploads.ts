import { createHash, randomUUID } from 'node:crypto';
import { json, type Message, type Reply } from '../server/messages.ts';
import type { User, World } from '../world/types.ts';
import { nextId } from '../world/users.ts';

const BUCKET = 'alderquay-documents';

/**
 * The app reads the bucket and the key out of the address, so it has an object store's form. Its
 * host does not exist: the upload stand-in sends the path and the query to this backend.
 */
export function presignUpload(world: World, owner: User, mimeType: string): string {
  const key = `uploads/${nextId(owner)}`;
  const signature = randomUUID();
  world.uploads.push({ owner, bucket: BUCKET, key, mimeType, signature });
  return `https://${BUCKET}.s3.example.com/${key}?signature=${signature}`;
}

export function receiveUpload(world: World, { url, headers, body }: Message): Reply {
  const upload = world.uploads.find(({ key }) => url.pathname === `/${key}`);
  if (
    upload?.signature !== url.searchParams.get('signature') ||
    upload.mimeType !== headers['content-type']
  ) {
    return json(403, { message: 'The signature does not match this request' });
  }
  upload.etag = `"${createHash('md5').update(body).digest('hex')}"`;
  // This is how the photo stand-in draws its blurred picture.
  upload.isBlurred = body.includes('feGaussianBlur');
  return { status: 200, headers: { etag: upload.etag }, body: '' };
}
