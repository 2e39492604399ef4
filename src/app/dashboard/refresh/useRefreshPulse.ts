import { useEffect, useState } from 'react';

const PULSE_MS = 50;

/** How a screen tells its cards to reload: `needsRefetch` is true for a moment after `pulse()`. */
export function useRefreshPulse(durationMs = PULSE_MS) {
  const [needsRefetch, setNeedsRefetch] = useState(false);

  useEffect(() => {
    if (!needsRefetch) return;
    const timer = setTimeout(() => setNeedsRefetch(false), durationMs);
    return () => clearTimeout(timer);
  }, [needsRefetch, durationMs]);

  return { needsRefetch, pulse: () => setNeedsRefetch(true) };
}
