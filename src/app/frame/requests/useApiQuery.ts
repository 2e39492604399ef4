import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef } from 'react';
import { useActiveQueries } from '@/app/frame/client/ActiveQueries';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import type { RequestFailure } from './RequestFailure';
import { useFailures, type CallOptions, type ReportOptions } from './useFailures';
import { useQuerySender } from './useQuerySender';
import { useQuestionState } from './useQuestionState';

interface QueryOptions<Data, Variables> extends ReportOptions, CallOptions {
  /** Compared by value. */
  variables?: Variables;
  /** While true nothing is sent, nothing is loading and there is no data. */
  skip?: boolean;
  /** "cache-and-network" starts from the last answer to the same variables. */
  fetchPolicy?: 'no-cache' | 'cache-and-network';
  onData?: (data: Data) => void;
  onFailure?: (failure: RequestFailure) => void;
}

interface QueryState<Data> {
  data: Data | undefined;
  failure: RequestFailure | undefined;
  loading: boolean;
}

/**
 * Asks on mount and whenever the variables change.
 *
 *     const { data, loading, failed, refetch } = useApiQuery(BANK_ACCOUNT_INFO, {
 *       variables: { id: accountId ?? '' },
 *       skip: !accountId,
 *       screen: Navigation.ManageBankAccounts,
 *     });
 *
 * - `data` always answers the current variables. It stays through a refetch, a failed one too.
 * - `loading` is on while any request is in flight; a first load is `loading && !data`.
 * - `failed` and `failure` tell of the last request, until one succeeds.
 * - `refetch` never changes and never rejects. It resolves with the fresh answer, or with undefined
 *   when the request failed, was skipped, or no longer matters.
 */
export function useApiQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: QueryOptions<Data, NoInfer<Variables>> = {},
) {
  const { variables, skip, fetchPolicy, headers, params } = options;
  const remember = fetchPolicy === 'cache-and-network';
  const client = useApolloClient();
  const activeQueries = useActiveQueries();
  const send = useQuerySender(document);
  const failures = useFailures(options);

  const question = skip ? null : JSON.stringify(variables ?? {});
  const [state, update] = useQuestionState<QueryState<Data>>(question, () => ({
    data:
      remember && !skip
        ? (client.readQuery({ query: document as TypedDocumentNode<Data>, variables }) ?? undefined)
        : undefined,
    failure: undefined,
    loading: !skip,
  }));
  const currentRound = useRef<{ sent: number; settled: number } | null>(null);

  const announceData = useStableCallback((data: Data) => options.onData?.(data));
  const announceFailure = useStableCallback((failure: RequestFailure) =>
    options.onFailure?.(failure),
  );

  const refetch = useStableCallback(async (): Promise<Data | undefined> => {
    const round = currentRound.current;
    if (!round) return undefined;
    round.sent += 1;
    const turn = round.sent;
    update(() => ({ loading: true }));

    const outcome = await send(variables, { headers, remember, join: turn === 1 }).then(
      (data) => ({ data, cause: undefined }),
      (cause: unknown) => ({ data: undefined, cause }),
    );
    if (currentRound.current !== round) return undefined;
    // An answer counts until a later one is in. Waiting for the very last would starve a poll.
    if (turn < round.settled) return outcome.data;
    round.settled = turn;

    const loading = turn < round.sent;
    if (outcome.data) {
      update(() => ({ data: outcome.data, failure: undefined, loading }));
      announceData(outcome.data);
    } else {
      const failure = failures.unanswered(outcome.cause, params);
      update(() => ({ failure, loading }));
      announceFailure(failure);
    }
    return outcome.data;
  });

  useEffect(() => {
    if (question === null) return;
    currentRound.current = { sent: 0, settled: 0 };
    void refetch();
    return () => {
      currentRound.current = null;
    };
  }, [question, refetch]);

  useEffect(() => activeQueries.add(document, refetch), [activeQueries, document, refetch]);

  return { ...state, failed: state.failure !== undefined, refetch };
}
