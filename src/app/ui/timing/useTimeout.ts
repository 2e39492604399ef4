import { useEffect, useEffectEvent } from 'react';

/**
 * Calls the latest `callback` once, after `delay` milliseconds. A null delay cancels the wait, and
 * another delay or another `restartOn` starts it afresh.
 */
export function useTimeout(callback: () => unknown, delay: number | null, restartOn?: unknown) {
  const fire = useEffectEvent(callback);

  useEffect(() => {
    if (delay === null) return;
    const timer = setTimeout(() => fire(), delay);
    return () => clearTimeout(timer);
  }, [delay, restartOn]);
}
