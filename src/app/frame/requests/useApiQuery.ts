import { useEffect, useRef } from 'react';
import type { TypedDocumentString } from '@/app/api/generated/operations';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { questionKey } from '@/app/frame/client/createApiClient';
import { hasSessionEnded } from '@/app/frame/client/TransportError';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import type { RequestFailure } from './RequestFailure';
import { useAskAgainOnFocus } from './useAskAgainOnFocus';
import { useFailures, type CallOptions, type ReportOptions } from './useFailures';
import { useMountedQuery } from './useMountedQuery';
import { useQuestionState } from './useQuestionState';

interface QueryOptions<Data, Variables> extends ReportOptions, CallOptions {
  /** Compared by value. */
  variables?: Variables;
  /**
   * What the answer is about: the variables, when absent. One that leaves out what follows from the
   * date keeps its answer overnight, until the return to the app has read it again.
   */
  question?: object;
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

/** The turns of the requests for one question. */
interface Round {
  sent: number;
  /** The latest whose answer is in. */
  answered: number;
  /** The latest in flight that is shown as `loading`, or 0. */
  awaited: number;
}

/**
 * Asks on mount and whenever the variables change, or the `question` if there is one.
 *
 *     const { data, loading, failed, refetch } = useApiQuery(BankAccountInfoDocument, {
 *       variables: { id: accountId ?? '' },
 *       skip: !accountId,
 *       screen: Navigation.ManageBankAccounts,
 *     });
 *
 * - `data` always answers the current question. It stays during a reload, and goes if that fails.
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

  const question = skip ? null : JSON.stringify(options.question ?? variables ?? {});
  const [state, update] = useQuestionState<QueryState<Data>>(question, () => ({
    data:
      remember && !skip
        ? (client.lastAnswers().get(questionKey(document, variables)) as Data | undefined)
        : undefined,
    failure: undefined,
    loading: !skip,
  }));
  const currentRound = useRef<Round | null>(null);

  const announceData = useStableCallback((data: Data) => options.onData?.(data));
  const announceFailure = useStableCallback((failure: RequestFailure) =>
    options.onFailure?.(failure),
  );

  async function load({ quietly = false } = {}): Promise<Data | undefined> {
    const round = currentRound.current;
    if (!round) return undefined;
    round.sent += 1;
    const turn = round.sent;
    if (!quietly) {
      round.awaited = turn;
      update(() => ({ loading: true }));
    }

    const lastAnswers = client.lastAnswers();
    const request = client.query(document, variables, { headers, join: turn === 1 });
    const { data, cause } = await request.then(
      (answer) => ({ data: answer, cause: undefined }),
      (thrown: unknown) => ({ data: undefined, cause: thrown }),
    );
    if (currentRound.current !== round) return undefined;
    if (turn === round.awaited) {
      round.awaited = 0;
      update(() => ({ loading: false }));
    }
    // An answer counts until a later one is in. Waiting for the very last would starve a poll.
    if (turn <= round.answered) return data;
    // A reload from before a mutation would bring back what that has changed.
    if (turn > 1 && data && client.lastAnswers() !== lastAnswers) return load({ quietly });
    if (remember) lastAnswers.set(questionKey(document, variables), data);

    if (data) {
      round.answered = turn;
      update(() => ({ data, failure: undefined }));
      announceData(data);
    } else if (!quietly || hasSessionEnded(cause)) {
      const failure = failures.unanswered(cause, params);
      update((held) => ({ data: keepsLastAnswer ? held.data : undefined, failure }));
      announceFailure(failure);
    }
    return data;
  }
  const refetch = useStableCallback(() => load());
  const recheck = useStableCallback(() => load({ quietly: true }));

  const setData = useStableCallback((change: (data: Data) => Data) => {
    const round = currentRound.current;
    if (!round) return;
    update(({ data }) => ({ data: data && change(data) }));
    if (state.data && round.answered === round.sent) return;

    // There is no answer to change, or one is on its way that may predate the change.
    round.answered = round.sent;
    void (state.data ? recheck() : refetch());
  });

  useEffect(() => {
    if (question === null) return;
    currentRound.current = { sent: 0, answered: 0, awaited: 0 };
    void refetch();
    return () => {
      currentRound.current = null;
    };
  }, [question, refetch]);

  const failed = state.failure !== undefined;
  // The screen may be reloading already.
  const askAgain = useStableCallback(() => {
    if (!currentRound.current?.awaited) void refetch();
  });

  useAskAgainOnFocus(failed && !state.loading, askAgain);
  useMountedQuery({
    document,
    refetch,
    recheck,
    reloadsWithScreen: failed || !reloadsAlone,
  });

  return { ...state, failed, refetch, recheck, setData };
}
