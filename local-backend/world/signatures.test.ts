import { generateKeyPairSync, sign } from 'node:crypto';
import { isSignedBy } from './signatures.ts';

const newKeys = () => generateKeyPairSync('rsa', { modulusLength: 2048 });

test('only a recent signature of the same text, by the same key, is accepted', () => {
  const { privateKey, publicKey } = newKeys();
  const key = publicKey.export({ format: 'der', type: 'spki' }).toString('base64');
  const now = Math.round(Date.now() / 1000);
  const signed = (nonce: number, signer = privateKey) => ({
    nonce,
    salt: 'salt',
    signature: sign('sha256', Buffer.from(`${nonce}salt`), signer).toString('base64'),
  });

  expect(isSignedBy(key, signed(now))).toBe(true);
  expect(isSignedBy(key, { ...signed(now), salt: 'pepper' })).toBe(false);
  expect(isSignedBy(key, signed(now - 3600))).toBe(false);
  expect(isSignedBy(key, signed(now, newKeys().privateKey))).toBe(false);
  expect(isSignedBy('not a key', signed(now))).toBe(false);
});
