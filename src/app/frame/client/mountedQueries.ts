import { RecordUiInteractionDocument } from '@/app/api/generated/operations';
import { changesNothing } from './changesNothing';
import type { AnyDocument } from './createApiClient';

export interface MountedQuery {
  document: AnyDocument;
  /** The screen that reloads it, by its route's key. */
  screen: string | undefined;
  refetch: () => Promise<unknown>;
  /** Asks without a word: a failure changes nothing that is shown. */
  recheck: () => unknown;
  /** Rechecks once more, if the last recheck failed. */
  settleDoubt: () => unknown;
}

/** Knows the mounted queries, so that a mutation can reload those that it made stale, and a screen its own. */
export function createMountedQueries() {
  const mounted = new Set<MountedQuery>();
  const refetchWhere = (isMeant: (query: MountedQuery) => boolean) =>
    Promise.all([...mounted].filter(isMeant).map(({ refetch }) => refetch()));

  return {
    /** Returns the way to leave again. */
    add(query: MountedQuery) {
      mounted.add(query);
      return () => void mounted.delete(query);
    },
    refetch: (documents: readonly AnyDocument[]) =>
      void refetchWhere(({ document }) => documents.includes(document)),
    recheck: (documents: readonly AnyDocument[]) =>
      mounted.forEach(({ document, recheck }) => documents.includes(document) && recheck()),
    /** For a mutation without an answer, which may have been carried out. */
    recheckAfter(mutation: AnyDocument) {
      // A dismissed card is not worth reading everything again.
      if (changesNothing(mutation) || mutation === RecordUiInteractionDocument) return;
      mounted.forEach(({ recheck }) => recheck());
    },
    /** For the moment at which the backend answers again. */
    settleDoubts: () => mounted.forEach(({ settleDoubt }) => settleDoubt()),
    /** Settles once all of them have been answered. */
    refetchScreen: (key: string | undefined) =>
      refetchWhere(({ screen }) => screen !== undefined && screen === key),
  };
}
