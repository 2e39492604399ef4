import { differenceInHours } from 'date-fns/differenceInHours';
import { useState } from 'react';
import {
  GetUiInteractionsDocument,
  RecordUiInteractionDocument,
} from '@/app/api/generated/operations';
import type { UiInteraction } from '@/app/api/records';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import type { UiInteractionName } from '@/app/vocabulary';
import { failureText } from '../requests/failureText';
import { mayBeIgnored } from '../requests/mayBeIgnored';
import { useApiMutation } from '../requests/useApiMutation';
import { useApiQuery } from '../requests/useApiQuery';
import { useQuestionState } from '../requests/useQuestionState';

interface UiInteractionOptions {
  accountSecureId?: string | null;
  interactionNames: readonly UiInteractionName[];
}

/** What the user has seen or dismissed, as the server remembers it. */
export function useUiInteractions({ accountSecureId, interactionNames }: UiInteractionOptions) {
  const variables = { accountSecureId, interactions: [...interactionNames] };
  const [{ records }, update] = useQuestionState(JSON.stringify(variables), () => ({
    records: [] as UiInteraction[],
  }));
  const [recordings, setRecordings] = useState(0);

  const { data, failure, refetch } = useApiQuery(GetUiInteractionsDocument, {
    variables,
    keepsLastAnswer: true,
    reloadsAlone: true,
    onData({ uiInteractions }) {
      if (uiInteractions?.length) update(() => ({ records: uiInteractions }));
    },
  });
  const { mutate } = useApiMutation(RecordUiInteractionDocument);

  async function record(interaction: UiInteractionName) {
    const finish = () => setRecordings((count) => count - 1);
    setRecordings((count) => count + 1);
    const { uiInteraction } = await mutate({ input: { accountSecureId, interaction } }).catch(
      (thrown: unknown) => {
        finish();
        throw thrown;
      },
    );
    // Held at once, so that a failed reload cannot bring back what the user has just dismissed.
    if (uiInteraction) update((held) => ({ records: [uiInteraction, ...held.records] }));
    void refetch().then(finish);
  }
  const recordUiInteraction = useStableCallback((name: UiInteractionName) =>
    mayBeIgnored(record(name)),
  );

  function getInteraction(name: UiInteractionName) {
    return records.find(({ interaction }) => interaction === name) ?? null;
  }

  return {
    uiInteractions: records,
    uiInteractionsLoaded: data !== undefined && recordings === 0,
    getInteraction,
    hasPerformedUiInteraction: (name: UiInteractionName) => getInteraction(name) !== null,
    hasPerformedUiInteractionWithinTimeframe: (name: UiInteractionName, hours: number) =>
      isWithinHours(getInteraction(name)?.updatedAt, hours),
    /** Rejects with a `RequestFailure`. */
    recordUiInteraction,
    refetch,
    error: failureText(failure),
  };
}

function isWithinHours(time: string | null | undefined, hours: number) {
  return time ? differenceInHours(Date.now(), time) < hours : false;
}
