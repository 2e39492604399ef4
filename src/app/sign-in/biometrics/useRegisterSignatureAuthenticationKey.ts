import { RegisterSignatureAuthenticationKeyDocument } from '@/app/api/generated/operations';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { withBearerPrefix } from '@/app/frame/session/tokens';
import { useAuth } from '@/app/frame/session/useAuth';
import { device } from '@/platform/device';
import type { SignedPayload } from './signedPayload';

interface NewKey {
  keyId: string;
  publicKey: string;
  /** Proves that this device holds the private half. */
  signedPayload: SignedPayload;
}

export function useRegisterSignatureAuthenticationKey() {
  const { userJwt } = useAuth();
  const { mutate } = useApiMutation(RegisterSignatureAuthenticationKeyDocument);

  /** A log-in passes its new `token`, which the API client does not hold yet. */
  function registerSignatureAuthenticationKey({ publicKey, ...signature }: NewKey, token?: string) {
    const authorization = token ? withBearerPrefix(token) : (userJwt ?? '');
    return mutate(
      { input: { publicKey, signature, keyDescription: device.name } },
      { headers: { authorization } },
    );
  }

  return { registerSignatureAuthenticationKey };
}
