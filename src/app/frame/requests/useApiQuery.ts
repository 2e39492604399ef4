import { useEffect, useRef } from 'react';
import type { TypedDocumentString } from '@/app/api/generated/operations';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { questionKey } from '@/app/frame/client/createApiClient';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import type { RequestFailure } from './RequestFailure';
import { useAskAgainOnFocus } from './useAskAgainOnFocus';
import { useFailures, type CallOptions, type ReportOptions } from './useFailures';
import { useMountedQuery } from './useMountedQuery';
import { useQuestionState } from './useQuestionState';

interface QueryOptions<Data, Variables> extends ReportOptions, CallOptions {
  /** Compared by value. */
  variables?: Variables;
  /** While true nothing is sent, nothing is loading and there is no data. */
  skip?: boolean;
  /** "cache-and-network" starts from the last answer to the same variables since any mutation. */
  fetchPolicy?: 'no-cache' | 'cache-and-network';
  /** Keeps `data` through a failed reload: for a poll, or an answer that does not go out of date. */
  keepsLastAnswer?: boolean;
  /** Its screen's pulls and returns reload it only after a failure. */
  reloadsAlone?: boolean;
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
 *     const { data, loading, failed, refetch } = useApiQuery(BankAccountInfoDocument, {
 *       variables: { id: accountId ?? '' },
 *       skip: !accountId,
 *       screen: Navigation.ManageBankAccounts,
 *     });
 *
 * - `data` always answers the current variables. It stays during a reload, and goes if that fails.
 * - `loading` is on while any request is in flight; a first load is `loading && !data`.
 * - `failed` and `failure` tell of the last request, until one succeeds. A null root field is a
 *   failure, and a failed query is asked again when its screen next comes into view.
 * - `refetch` never changes and never rejects. It resolves with the fresh answer, or with undefined
 *   when the request failed, was skipped, or no longer matters.
 * - `setData` writes what a mutation answered into `data`.
 */
export function useApiQuery<Data, Variables extends object>(
  document: TypedDocumentString<Data, Variables>,
  options: QueryOptions<Data, NoInfer<Variables>> = {},
) {
  const { variables, skip, fetchPolicy, keepsLastAnswer, reloadsAlone, headers, params } = options;
  const remember = fetchPolicy === 'cache-and-network';
  const { client } = useApi();
  const failures = useFailures(options);

  const question = skip ? null : JSON.stringify(variables ?? {});
  const [state, update] = useQuestionState<QueryState<Data>>(question, () => ({
    data:
      remember && !skip
        ? (client.lastAnswers().get(questionKey(document, variables)) as Data | undefined)
        : undefined,
    failure: undefined,
    loading: !skip,
  }));
  const currentRound = useRef<{ sent: number; settled: number } | null>(null);

  const announceData = useStableCallback((data: Data) => options.onData?.(data));
  const announceFailure = useStableCallback((failure: RequestFailure) =>
    options.onFailure?.(failure),
  );

  async function load(): Promise<Data | undefined> {
    const round = currentRound.current;
    if (!round) return undefined;
    round.sent += 1;
    const turn = round.sent;
    update(() => ({ loading: true }));

    const lastAnswers = client.lastAnswers();
    const outcome = await client.query(document, variables, { headers, join: turn === 1 }).then(
      (data) => ({ data, cause: undefined }),
      (cause: unknown) => ({ data: undefined, cause }),
    );
    if (currentRound.current !== round) return undefined;
    // An answer counts until a later one is in. Waiting for the very last would starve a poll.
    if (turn < round.settled) return outcome.data;
    // A reload from before a mutation would bring back what that has changed.
    if (turn > 1 && outcome.data && client.lastAnswers() !== lastAnswers) return load();
    round.settled = turn;
    if (remember) lastAnswers.set(questionKey(document, variables), outcome.data);

    const loading = turn < round.sent;
    if (outcome.data) {
      update(() => ({ data: outcome.data, failure: undefined, loading }));
      announceData(outcome.data);
    } else {
      const failure = failures.unanswered(outcome.cause, params);
      update(({ data }) => ({ data: keepsLastAnswer ? data : undefined, failure, loading }));
      announceFailure(failure);
    }
    return outcome.data;
  }
  const refetch = useStableCallback(load);

  const setData = useStableCallback((change: (data: Data) => Data) => {
    const round = currentRound.current;
    if (!round) return;
    update(({ data }) => ({ data: data && change(data) }));
    if (state.data && round.settled === round.sent) return;

    // There is no answer to change, or one is on its way that may predate the change.
    round.settled = round.sent + 1;
    void refetch();
  });

  useEffect(() => {
    if (question === null) return;
    currentRound.current = { sent: 0, settled: 0 };
    void refetch();
    return () => {
      currentRound.current = null;
    };
  }, [question, refetch]);

  // The screen may be reloading already.
  const askAgain = useStableCallback(() => {
    const round = currentRound.current;
    if (round && round.settled >= round.sent) void refetch();
  });

  const failed = state.failure !== undefined;
  useMountedQuery(document, refetch, failed || !reloadsAlone);
  useAskAgainOnFocus(failed && !state.loading, askAgain);

  return { ...state, failed, refetch, setData };
}
