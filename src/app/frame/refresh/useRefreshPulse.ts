import { useState } from 'react';
import { useTimeout } from '@/app/ui/timing/useTimeout';

const PULSE_MS = 50;

/** How a screen tells its cards to reload: `needsRefetch` is true for a moment after `pulse()`. */
export function useRefreshPulse(durationMs = PULSE_MS) {
  const [needsRefetch, setNeedsRefetch] = useState(false);

  useTimeout(() => setNeedsRefetch(false), needsRefetch ? durationMs : null);

  return { needsRefetch, pulse: () => setNeedsRefetch(true) };
}
