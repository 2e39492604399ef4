import { IssueApiConsumerJwtDocument } from '@/app/api/generated/operations';
import type { ApiClient } from '@/app/frame/client/createApiClient';
import { withBearerPrefix } from './tokens';

/** An answer can hold a token, a failure, both or neither. */
interface AppTokenAnswer {
  token?: string;
  error?: string;
}

export async function requestAppToken(client: ApiClient): Promise<AppTokenAnswer> {
  try {
    const { issueApiConsumerJwt: payload } = await client.mutate(IssueApiConsumerJwtDocument, {
      input: {},
    });
    if (!payload) return { error: 'issueApiConsumerJwt is null' };
    if (payload.jwt && !payload.jwt.jwt) return { error: 'jwt is null' };

    const errors = (payload.errors ?? []).map((error) => `${error.status} ${error.detail} `);
    return {
      token: payload.jwt?.jwt ? withBearerPrefix(payload.jwt.jwt) : undefined,
      error: errors.join('') || undefined,
    };
  } catch (failure) {
    return { error: failure instanceof Error ? failure.message : String(failure) };
  }
}
