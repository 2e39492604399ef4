import type { TypedDocumentString } from '@/app/api/generated/operations';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { useFailures, type CallOptions, type ReportOptions } from './useFailures';

/**
 * A query that a handler asks as one of its steps. `query` resolves with the answer or rejects with
 * a `RequestFailure`, and nothing is kept. For what a screen shows, use `useApiQuery`.
 *
 *     const { query } = useLazyApiQuery(ReferralCodeStatusDocument);
 *     const { referralCodeStatus } = await query({ code });
 */
export function useLazyApiQuery<Data, Variables extends object>(
  document: TypedDocumentString<Data, Variables>,
  options: ReportOptions = {},
) {
  const { client } = useApi();
  const failures = useFailures(options);

  const query = useStableCallback((variables: Variables, { headers, params }: CallOptions = {}) =>
    client.query(document, variables, { headers }).catch((cause: unknown) => {
      throw failures.unanswered(cause, params);
    }),
  );

  return { query };
}
