import { AccountsDocument, RecordUiInteractionDocument } from '@/app/api/generated/operations';
import { changesNothing } from './changesNothing';
import type { AnyDocument } from './createApiClient';

export interface MountedQuery {
  document: AnyDocument;
  /** The screen that reloads it, by its route's key. */
  screen: string | undefined;
  refetch: () => Promise<unknown>;
  /** Asks without a word: a failure changes nothing that is shown, unless it ends the session. */
  recheck: () => Promise<unknown>;
}

/** A dismissed card is not worth reading everything again. */
const isMinor = (mutation: AnyDocument) =>
  changesNothing(mutation) || mutation === RecordUiInteractionDocument;

/** Knows the mounted queries, so that a mutation can reload those that it made stale, and a screen its own. */
export function createMountedQueries() {
  const mounted = new Set<MountedQuery>();
  const lostAnswerListeners = new Set<() => unknown>();
  const refetchWhere = (isMeant: (query: MountedQuery) => boolean) =>
    Promise.all([...mounted].filter(isMeant).map(({ refetch }) => refetch()));
  const recheckWhere = (isMeant: (query: MountedQuery) => boolean) =>
    Promise.all([...mounted].filter(isMeant).map(({ recheck }) => recheck()));
  let refusals = 0;

  /**
   * The accounts first, and then the newest screen. A phone has few connections, and what the user does
   * next must not wait for one, so there is one question at a time.
   */
  async function recheckInTurn() {
    refusals += 1;
    const turn = refusals;
    const newestFirst = [...mounted].reverse();
    const accounts = newestFirst.filter(({ document }) => document === AccountsDocument);
    for (const { recheck } of new Set([...accounts, ...newestFirst])) {
      if (turn === refusals) await recheck();
    }
  }

  return {
    /** Returns the way to leave again. */
    add(query: MountedQuery) {
      mounted.add(query);
      return () => void mounted.delete(query);
    },
    refetch: (documents: readonly AnyDocument[]) =>
      void refetchWhere(({ document }) => documents.includes(document)),
    recheck: (documents: readonly AnyDocument[]) =>
      void recheckWhere(({ document }) => documents.includes(document)),
    recheckAllBut: (known: AnyDocument) => recheckWhere(({ document }) => document !== known),
    /** Hears of each mutation that may have been carried out although it has no answer. */
    onLostAnswer(listener: () => unknown) {
      lostAnswerListeners.add(listener);
      return () => void lostAnswerListeners.delete(listener);
    },
    tellOfLostAnswer(mutation: AnyDocument) {
      if (!isMinor(mutation)) lostAnswerListeners.forEach((listener) => listener());
    },
    /** What it was about may have been changed elsewhere, and would be offered and refused for ever. */
    tellOfRefusal(mutation: AnyDocument) {
      if (!isMinor(mutation)) void recheckInTurn();
    },
    /** Settles once all of them have been answered. */
    refetchScreen: (key: string | undefined) =>
      refetchWhere(({ screen }) => screen !== undefined && screen === key),
  };
}
