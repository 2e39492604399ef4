import { useEffect, useEffectEvent } from 'react';

/** A card's side of `useRefreshPulse`: reloads each time the pulse turns true. */
export function useRefetchOnPulse(needsRefetch: boolean | undefined, refetch: () => unknown) {
  const onPulse = useEffectEvent(refetch);

  useEffect(() => {
    if (needsRefetch) onPulse();
  }, [needsRefetch]);
}
