import { verify } from 'node:crypto';
import type { SignedPayloadInput } from '../generated/schema.ts';

const SIGNATURE_LIFETIME_SECONDS = 300;

/** Whether the private half of this key signed the nonce and the salt, and did so recently. */
export function isSignedBy(publicKey: string, { nonce, salt, signature }: SignedPayloadInput) {
  if (Math.abs(Date.now() / 1000 - nonce) > SIGNATURE_LIFETIME_SECONDS) return false;
  try {
    return verify(
      'sha256',
      Buffer.from(`${nonce}${salt}`),
      { key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki' },
      Buffer.from(signature, 'base64'),
    );
  } catch {
    return false;
  }
}
