import type { AnyDocument } from './createApiClient';

interface MountedQuery {
  document: AnyDocument;
  /** The screen that reloads it, by its route's key. */
  screen: string | undefined;
  refetch: () => Promise<unknown>;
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
    /** Settles once all of them have been answered. */
    refetchScreen: (key: string | undefined) =>
      refetchWhere(({ screen }) => screen !== undefined && screen === key),
  };
}
