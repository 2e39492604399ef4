import { useEffect, useRef } from 'react';
import type { TypedDocumentString } from '@/app/api/generated/operations';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { useAskAgainOnFocus } from './useAskAgainOnFocus';
import { useFailures, type CallOptions, type ReportOptions } from './useFailures';
import { useMountedQuery } from './useMountedQuery';
import { useQuestionState } from './useQuestionState';

interface PagedListOptions<Data, Variables, Item> extends ReportOptions, CallOptions {
  /** The first page has no last answer. The list starts afresh when that page's variables change. */
  variables: (lastAnswer?: Data) => Variables;
  readPage: (data: Data) => readonly Item[] | null | undefined;
  /** Drops the items that a later page repeats because the list has shifted meanwhile. */
  keyOf?: (item: Item) => string | number;
  skip?: boolean;
}

interface ListState<Data, Item> {
  answers: Data[];
  items: Item[];
  hasMore: boolean;
  /** The page in flight. */
  awaitedPage: number | null;
  failed: boolean;
  /** A mutation without an answer may have changed the list, and it has not been read since. */
  inDoubt: boolean;
}

function listOf<Data, Item>(
  answers: Data[],
  { variables, readPage, keyOf }: PagedListOptions<Data, unknown, Item>,
) {
  const pages = answers.map((answer) => readPage(answer) ?? []);
  const received = pages.flat();
  const questions = new Set([undefined, ...answers].map((last) => JSON.stringify(variables(last))));

  return {
    answers,
    items: keyOf ? [...new Map(received.map((item) => [keyOf(item), item])).values()] : received,
    hasMore: Boolean(pages.at(-1)?.length) && questions.size > answers.length,
  };
}

/**
 * A list that grows a page at a time.
 *
 *     const { items, loading, failed, loadMore, refresh } = usePagedList(MessagesDocument, {
 *       variables: (lastAnswer) => ({ after: lastAnswer?.messages.at(-1)?.id }),
 *       readPage: ({ messages }) => messages,
 *     });
 *
 * An empty page ends the list, and so does one that leads back to an earlier page.
 *
 * `loadMore` does nothing while a page is in flight or at the end, and after a failure it asks for
 * the same page again. `refresh` overtakes whatever is in flight and replaces the list with a new
 * first page, or with none when it fails. Neither changes or rejects.
 */
export function usePagedList<Data, Variables extends object, Item>(
  document: TypedDocumentString<Data, Variables>,
  options: PagedListOptions<NoInfer<Data>, NoInfer<Variables>, Item>,
) {
  const { variables, skip, headers, params } = options;
  const { client } = useApi();
  const failures = useFailures(options);

  const question = skip ? null : JSON.stringify(variables());
  const [state, update] = useQuestionState<ListState<Data, Item>>(question, () => ({
    answers: [],
    items: [],
    hasMore: false,
    awaitedPage: skip ? null : 1,
    failed: false,
    inDoubt: false,
  }));
  const awaitedRequest = useRef<Promise<unknown> | null>(null);

  async function load(earlierAnswers: Data[], inDoubt = false): Promise<void> {
    if (skip) return;
    const pageNumber = earlierAnswers.length + 1;
    const request = client.query(document, variables(earlierAnswers.at(-1)), { headers }).then(
      (data) => ({ data, cause: undefined }),
      (cause: unknown) => ({ data: undefined, cause }),
    );
    awaitedRequest.current = request;
    update((held) => ({ awaitedPage: pageNumber, inDoubt: held.inDoubt || inDoubt }));

    const { data, cause } = await request;
    if (awaitedRequest.current !== request) return;
    awaitedRequest.current = null;

    if (!data && inDoubt) return update(() => ({ awaitedPage: null }));
    if (!data) failures.unanswered(cause, params);
    const list = listOf(data ? [...earlierAnswers, data] : earlierAnswers, options);
    // The user keeps their place, because the list is replaced once it is as long as before.
    if (inDoubt && list.hasMore && list.answers.length < state.answers.length) {
      return load(list.answers, true);
    }
    update((held) => ({
      ...list,
      awaitedPage: null,
      failed: !data,
      inDoubt: held.inDoubt && !inDoubt && pageNumber > 1,
    }));
  }

  const refresh = useStableCallback(() => load([]));
  const recheck = useStableCallback(() => load([], state.failed || state.answers.length > 0));
  const loadMore = useStableCallback(async () => {
    const isIdle = !awaitedRequest.current && state.awaitedPage === null;
    if (isIdle && state.hasMore) await load(state.answers);
  });

  useEffect(() => {
    void refresh();
    return () => {
      awaitedRequest.current = null;
    };
  }, [question, refresh]);

  useMountedQuery(document, refresh, recheck);

  const { items, answers, hasMore, awaitedPage, failed, inDoubt } = state;
  const askForRest = hasMore ? loadMore : refresh;
  useAskAgainOnFocus((failed || inDoubt) && awaitedPage === null, inDoubt ? recheck : askForRest);

  return {
    items,
    /** The last page's whole answer. Undefined until a page is in. */
    data: answers.at(-1),
    hasMore,
    /** Any page is in flight; a first load is `loading && !data`. */
    loading: awaitedPage !== null,
    loadingMore: awaitedPage !== null && awaitedPage > 1,
    failed,
    loadMore,
    refresh,
  };
}
