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
    // Sent as a query, since it changes nothing that the client remembers.
    const { issueApiConsumerJwt: payload } = await client.query(
      IssueApiConsumerJwtDocument,
      { input: {} },
      { join: true },
    );
    const jwt = payload?.jwt;
    if (jwt && !jwt.jwt) return { error: 'jwt is null' };

    const errors = (payload?.errors ?? []).map((error) => `${error.status} ${error.detail} `);
    return {
      token: jwt?.jwt ? withBearerPrefix(jwt.jwt) : undefined,
      error: errors.join('') || undefined,
    };
  } catch (failure) {
    return { error: failure instanceof Error ? failure.message : String(failure) };
  }
}
