import { useEffect, useRef } from 'react';
import type { TypedDocumentString } from '@/app/api/generated/operations';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import type { RequestFailure } from './RequestFailure';
import { useAskAgainOnFocus } from './useAskAgainOnFocus';
import { useFailures, type CallOptions, type ReportOptions } from './useFailures';
import { useMountedQuery } from './useMountedQuery';
import { useQuestionState } from './useQuestionState';

interface Page<Item> {
  items: readonly Item[] | null | undefined;
  /** How many pages there are, or how many items. With neither, an empty page ends the list. */
  totalPageCount?: number | null;
  totalCount?: number | null;
}

interface PagedListOptions<Data, Variables, Item> extends ReportOptions, CallOptions {
  /** Pages count from 1. The list starts afresh when the first page's variables change. */
  variables: (pageNumber: number, lastAnswer?: Data) => Variables;
  readPage: (data: Data) => Page<Item> | null | undefined;
  /** Drops the items that a later page repeats because the list has shifted meanwhile. */
  keyOf?: (item: Item) => string | number;
  skip?: boolean;
  onFailure?: (failure: RequestFailure) => void;
}

interface ListState<Data, Item> {
  answers: Data[];
  items: Item[];
  hasMore: boolean;
  /** The page in flight. */
  awaitedPage: number | null;
  failure: RequestFailure | undefined;
}

function listOf<Data, Item>(
  answers: Data[],
  { readPage, keyOf }: Pick<PagedListOptions<Data, unknown, Item>, 'readPage' | 'keyOf'>,
) {
  const pages = answers.map(readPage);
  const received = pages.flatMap((page) => page?.items ?? []);
  const last = pages.at(-1);

  return {
    answers,
    items: keyOf ? [...new Map(received.map((item) => [keyOf(item), item])).values()] : received,
    hasMore:
      Boolean(last?.items?.length) &&
      pages.length < (last?.totalPageCount ?? Infinity) &&
      received.length < (last?.totalCount ?? Infinity),
  };
}

/**
 * A list that grows a page at a time.
 *
 *     const { items, loading, failed, loadMore, refresh } = usePagedList(FundsTransferListDocument, {
 *       variables: (pageNumber) => ({ accountSecureId, pageNumber, pageSize: 20 }),
 *       readPage: ({ fundsTransferList: list }) => ({
 *         items: list?.fundsTransfers,
 *         totalCount: list?.paginationMetadata?.totalCount,
 *       }),
 *     });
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

  const question = skip ? null : JSON.stringify(variables(1));
  const [state, update] = useQuestionState<ListState<Data, Item>>(question, () => ({
    answers: [],
    items: [],
    hasMore: false,
    awaitedPage: skip ? null : 1,
    failure: undefined,
  }));
  const awaitedRequest = useRef<Promise<unknown> | null>(null);

  const load = useStableCallback(async (earlierAnswers: Data[]) => {
    if (skip) return;
    const pageNumber = earlierAnswers.length + 1;
    const request = client
      .query(document, variables(pageNumber, earlierAnswers.at(-1)), { headers })
      .then(
        (data) => ({ data, cause: undefined }),
        (cause: unknown) => ({ data: undefined, cause }),
      );
    awaitedRequest.current = request;
    update(() => ({ awaitedPage: pageNumber }));

    const { data, cause } = await request;
    if (awaitedRequest.current !== request) return;
    awaitedRequest.current = null;

    if (data) {
      const list = listOf([...earlierAnswers, data], options);
      update(() => ({ ...list, awaitedPage: null, failure: undefined }));
    } else {
      const failure = failures.unanswered(cause, params);
      const list = listOf(earlierAnswers, options);
      update(() => ({ ...list, awaitedPage: null, failure }));
      options.onFailure?.(failure);
    }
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

  useMountedQuery(document, refresh);

  const { items, answers, hasMore, awaitedPage, failure } = state;
  useAskAgainOnFocus(failure !== undefined && awaitedPage === null, hasMore ? loadMore : refresh);

  return {
    items,
    /** The last page's whole answer, for its totals. Undefined until a page is in. */
    data: answers.at(-1),
    hasMore,
    /** Any page is in flight; a first load is `loading && !data`. */
    loading: awaitedPage !== null,
    loadingMore: awaitedPage !== null && awaitedPage > 1,
    refreshing: awaitedPage === 1 && answers.length > 0,
    failed: failure !== undefined,
    failure,
    loadMore,
    refresh,
  };
}
