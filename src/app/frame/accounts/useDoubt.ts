import { useEffect, useRef, useState } from 'react';
import { AccountsDocument } from '@/app/api/generated/operations';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { sleep } from '@/app/ui/timing/sleep';

const ASK_AGAIN_MS = 5_000;
const LATE_CHANGE_MS = 10_000;

/**
 * A mutation without an answer may have been carried out, or may be yet: the backend can still be at
 * work on it. So all that is mounted is asked again, and once more after ten seconds. The accounts go
 * first, because on a dead connection the others would only hold up what the user does next.
 */
export function useDoubt(recheckAccounts: () => Promise<unknown>) {
  const { mountedQueries } = useApi();
  const [lostAnswers, setLostAnswers] = useState(0);
  const [settledAnswers, setSettledAnswers] = useState(0);
  const lateChange = useRef(Promise.resolve());

  useEffect(
    () =>
      mountedQueries.onLostAnswer(() => {
        lateChange.current = sleep(LATE_CHANGE_MS);
        setLostAnswers((count) => count + 1);
      }),
    [mountedQueries],
  );

  useEffect(() => {
    if (lostAnswers === 0) return;
    let isOver = false;

    async function readEverything() {
      while (!isOver && !(await recheckAccounts())) await sleep(ASK_AGAIN_MS);
      if (!isOver) await mountedQueries.recheckAllBut(AccountsDocument);
    }

    void (async () => {
      await readEverything();
      await sleep(LATE_CHANGE_MS);
      await readEverything();
      // Not back to 0: another answer may have been lost in this very moment.
      if (!isOver) setSettledAnswers(lostAnswers);
    })();
    return () => {
      isOver = true;
    };
  }, [lostAnswers, mountedQueries, recheckAccounts]);

  return {
    /** From the lost answer until everything has been read for the second time. */
    accountsInDoubt: lostAnswers > settledAnswers,
    /** Resolves once the backend has had ten seconds for the change whose answer was lost last. */
    untilCarriedOut: () => lateChange.current,
  };
}
