import { isSameDay } from 'date-fns/isSameDay';
import { useEffect, useRef, useState } from 'react';
import { AccountsDocument } from '@/app/api/generated/operations';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { sleep } from '@/app/ui/timing/sleep';
import { appState } from '@/platform/app-state';

const ASK_AGAIN_MS = 5_000;
const LATE_CHANGE_MS = 10_000;
/** The user has been asked to look in a minute. */
const LAST_LOOK_MS = 55_000;
const LAST_CHANGE_MS = 60_000;
const OLD_AFTER_MS = 5 * 60_000;

/**
 * A mutation without an answer may have been carried out, or may be yet: the backend can still be at
 * work on it. So all that is mounted is asked again, then after ten seconds, and a last time within the
 * minute. The accounts go first, because on a dead connection the others would only hold up what the
 * user does next.
 *
 * Figures on show are in doubt too when the app has been in the background for a while.
 */
export function useDoubt(recheckAccounts: () => Promise<unknown>) {
  const { mountedQueries } = useApi();
  const [lostAnswers, setLostAnswers] = useState(0);
  const [settledAnswers, setSettledAnswers] = useState(0);
  const [lastLooks, setLastLooks] = useState(0);
  const lateChange = useRef(Promise.resolve());
  const lostAt = useRef(-Infinity);

  const readEverything = useStableCallback(async (signal: AbortSignal) => {
    while (!signal.aborted && !(await recheckAccounts())) await sleep(ASK_AGAIN_MS);
    if (!signal.aborted) await mountedQueries.recheckAllBut(AccountsDocument);
  });

  useEffect(
    () =>
      mountedQueries.onLostAnswer(() => {
        lateChange.current = sleep(LATE_CHANGE_MS);
        lostAt.current = Date.now();
        setLostAnswers((count) => count + 1);
        // The next lost answer starts the other reads afresh, but must not put this one off.
        void sleep(LAST_LOOK_MS).then(() => setLastLooks((count) => count + 1));
      }),
    [mountedQueries],
  );

  // A phone can keep an app for days, and then shows what it showed before.
  useEffect(() => {
    let readAt = Date.now();
    return appState.onForeground(() => {
      if (Date.now() - readAt < OLD_AFTER_MS && isSameDay(readAt, Date.now())) return;
      readAt = Date.now();
      setLastLooks((count) => count + 1);
    });
  }, []);

  useEffect(() => {
    if (lostAnswers === 0) return;
    const round = new AbortController();
    void (async () => {
      await readEverything(round.signal);
      await sleep(LATE_CHANGE_MS);
      await readEverything(round.signal);
      // Not back to 0: another answer may have been lost in this very moment.
      if (!round.signal.aborted) setSettledAnswers(lostAnswers);
    })();
    return () => round.abort();
  }, [lostAnswers, readEverything]);

  useEffect(() => {
    if (lastLooks === 0) return;
    const look = new AbortController();
    void readEverything(look.signal);
    return () => look.abort();
  }, [lastLooks, readEverything]);

  return {
    /** From the lost answer until everything has been read for the second time. */
    accountsInDoubt: lostAnswers > settledAnswers,
    /** Resolves once the backend has had ten seconds for the change whose answer was lost last. */
    untilCarriedOut: () => lateChange.current,
    /** For a minute after the last lost answer, its change may still be carried out. */
    mayYetBeCarriedOut: () => Date.now() - lostAt.current < LAST_CHANGE_MS,
  };
}
