import type { ApolloClient } from '@apollo/client';
import { ISSUE_API_CONSUMER_JWT } from '@/app/api/session';
import { withBearerPrefix } from './tokens';

/** An answer can hold a token, a failure, both or neither. */
interface AppTokenAnswer {
  token?: string;
  error?: string;
}

export async function requestAppToken(client: ApolloClient): Promise<AppTokenAnswer> {
  try {
    const { data } = await client.mutate({
      mutation: ISSUE_API_CONSUMER_JWT,
      variables: { input: {} },
      fetchPolicy: 'no-cache',
    });
    const payload = data?.issueApiConsumerJwt;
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
