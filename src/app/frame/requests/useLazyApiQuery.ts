import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { useFailures, type CallOptions, type ReportOptions } from './useFailures';
import { useInFlight } from './useInFlight';
import { useQuerySender } from './useQuerySender';

/**
 * A query that a handler asks as one of its steps. `query` resolves with the answer or rejects with
 * a `RequestFailure`, and nothing is kept. For what a screen shows, use `useApiQuery`.
 *
 *     const { query } = useLazyApiQuery(REFERRAL_CODE_STATUS);
 *     const { referralCodeStatus } = await query({ code });
 */
export function useLazyApiQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: ReportOptions = {},
) {
  const send = useQuerySender(document);
  const failures = useFailures(options);
  const [loading, whileInFlight] = useInFlight();

  const query = useStableCallback((variables: Variables, { headers, params }: CallOptions = {}) =>
    whileInFlight(send(variables, { headers })).catch((cause: unknown) => {
      throw failures.unanswered(cause, params);
    }),
  );

  return { query, loading };
}
