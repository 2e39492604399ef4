import { IssueApiConsumerJwtDocument } from '@/app/api/generated/operations';
import type { ApiClient } from '@/app/frame/client/createApiClient';
import { withBearerPrefix } from './tokens';

/** Whoever logs in before there is a token waits for it. */
const DEADLINE_MS = 30_000;

/** Joins the request that is out, if any. An answer can hold a token, an error, both or neither. */
export async function requestAppToken(client: ApiClient) {
  // Sent as a query, since it changes nothing that the client remembers.
  const { issueApiConsumerJwt: payload } = await client.query(
    IssueApiConsumerJwtDocument,
    { input: {} },
    { join: true, deadlineMs: DEADLINE_MS },
  );
  const jwt = payload?.jwt;
  if (jwt && !jwt.jwt) throw new Error('jwt is null');

  const errors = (payload?.errors ?? []).map((error) => `${error.status} ${error.detail} `);
  return {
    token: jwt?.jwt ? withBearerPrefix(jwt.jwt) : undefined,
    error: errors.join('') || undefined,
  };
}
