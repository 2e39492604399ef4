import type { TypedDocumentString } from '../../src/app/api/generated/operations.ts';
import { LOCAL_GRAPHQL_URL } from '../../src/platform/stand-ins/localBackend.ts';
import type { Backend } from '../createBackend.ts';
import type { InvestorKey } from '../seeds/investors.ts';

let tokensMade = 0;

export const antiAbuseFields = (recaptchaAction: string) =>
  ({
    recaptchaAction,
    recaptchaResponseToken: `token-${++tokensMade}`,
    recaptchaSiteKey: 'site-key',
    recaptchaVersion: 'GOOGLE_RECAPTCHA_ENTERPRISE_V1',
  }) as const;

/** Sends the app's own documents to a backend, without the app. */
export function clientOf(backend: Backend, authorization = '') {
  const post = <Data, Variables>(
    document: TypedDocumentString<Data, Variables>,
    variables?: NoInfer<Variables>,
    signal?: AbortSignal,
  ) =>
    backend.fetch(LOCAL_GRAPHQL_URL, {
      method: 'POST',
      headers: { authorization },
      body: JSON.stringify({ query: document, variables }),
      signal,
    });

  return {
    post,
    /** The answer's data. A GraphQL error fails the call. */
    async send<Data, Variables>(
      document: TypedDocumentString<Data, Variables>,
      variables?: NoInfer<Variables>,
    ) {
      const response = await post(document, variables);
      const answer: { data: Data; errors?: { message: string }[] } = await response.json();
      if (answer.errors) throw new Error(answer.errors.map(({ message }) => message).join('\n'));
      return answer.data;
    },
  };
}

export const signedInAs = (backend: Backend, key: InvestorKey) =>
  clientOf(backend, `Bearer ${backend.tokensFor(key).userJwt}`);
