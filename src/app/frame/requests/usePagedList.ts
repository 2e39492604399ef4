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
  }));
  const awaitedRequest = useRef<Promise<unknown> | null>(null);

  const load = useStableCallback(async (earlierAnswers: Data[]) => {
    if (skip) return;
    const pageNumber = earlierAnswers.length + 1;
    const request = client.query(document, variables(earlierAnswers.at(-1)), { headers }).then(
      (data) => ({ data, cause: undefined }),
      (cause: unknown) => ({ data: undefined, cause }),
    );
    awaitedRequest.current = request;
    update(() => ({ awaitedPage: pageNumber }));

    const { data, cause } = await request;
    if (awaitedRequest.current !== request) return;
    awaitedRequest.current = null;

    if (!data) failures.unanswered(cause, params);
    const list = listOf(data ? [...earlierAnswers, data] : earlierAnswers, options);
    update(() => ({ ...list, awaitedPage: null, failed: !data }));
  });

  /** The user keeps their place: as many pages as are shown are read, and then replaced together. */
  const recheck = useStableCallback(async () => {
    if (skip) return;
    const shown = state.answers;

    let list = listOf<Data, Item>([], options);
    do {
      const request = client.query(document, variables(list.answers.at(-1)), { headers });
      const data = await request.catch(() => undefined);
      if (!data) return;
      list = listOf([...list.answers, data], options);
    } while (list.hasMore && list.answers.length < shown.length);

    // A page that was asked for meanwhile comes first.
    update(({ answers, awaitedPage }) =>
      answers === shown && awaitedPage === null ? { ...list, failed: false } : {},
    );
  });

  const refresh = useStableCallback(() => load([]));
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

  const { items, answers, hasMore, awaitedPage, failed } = state;
  const retry = hasMore ? loadMore : refresh;
  useAskAgainOnFocus(failed && awaitedPage === null, retry);
  useMountedQuery({ document, refetch: refresh, recheck });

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
