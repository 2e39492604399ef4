import { useState } from 'react';
import { useInterval } from '@/app/ui/timing/useInterval';

/** Without a start the whole wait is still ahead. */
function waitFrom(startedAt: number | undefined, waitSeconds: number) {
  const elapsed = startedAt === undefined ? 0 : Math.floor((Date.now() - startedAt) / 1000);
  return { startedAt, secondsLeft: Math.max(0, waitSeconds - elapsed) };
}

/** Counts by the clock and not by its ticks, which stop while the user reads their messages. */
export function useResendCountdown(waitSeconds: number, firstStart: () => number | undefined) {
  const [{ startedAt, secondsLeft }, setWait] = useState(() => waitFrom(firstStart(), waitSeconds));
  const isRunning = startedAt !== undefined && secondsLeft > 0;

  useInterval(
    () => setWait((wait) => waitFrom(wait.startedAt, waitSeconds)),
    isRunning ? 1000 : null,
  );

  return { secondsLeft, restart: () => setWait(waitFrom(Date.now(), waitSeconds)) };
}
