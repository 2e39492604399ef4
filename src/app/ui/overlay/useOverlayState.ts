import { useSyncExternalStore } from 'react';
import type { OverlayState } from './createOverlayStore';
import { useOverlayStore } from './OverlayLayerProvider';

/** One field of what the overlay shows, as in `useOverlayState('modal')`. Only it redraws the caller. */
export function useOverlayState<Field extends keyof OverlayState>(field: Field) {
  const { subscribe, getState } = useOverlayStore();
  return useSyncExternalStore(subscribe, () => getState()[field]);
}
