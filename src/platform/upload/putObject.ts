import { withDeadline } from '../deadline/withDeadline';
import type { Upload } from './types';

const DEADLINE_MS = 120_000;

// The body is plain bytes, because a blob's own type would replace the signed Content-Type.
export const putObject: Upload['put'] = async (address, contentType, body) => {
  const response = await withDeadline(
    (signal) =>
      fetch(address, { method: 'PUT', headers: { 'Content-Type': contentType }, body, signal }),
    DEADLINE_MS,
  ).catch(() => {
    // The transport's own message may quote the address, which is a credential.
    throw new Error('The upload got no answer');
  });
  if (!response.ok) throw new Error(`The upload was refused with status ${response.status}`);
  return { etag: response.headers.get('etag') ?? undefined };
};
