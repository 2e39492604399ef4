import { useEffect, useEffectEvent } from 'react';

/** Calls the latest `callback` every `delay` milliseconds while mounted. A null delay stops it. */
export function useInterval(callback: () => unknown, delay: number | null) {
  const tick = useEffectEvent(callback);

  useEffect(() => {
    if (delay === null) return;
    const timer = setInterval(() => tick(), delay);
    return () => clearInterval(timer);
  }, [delay]);
}
