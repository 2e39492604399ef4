import { useEffect, useId } from 'react';
import { useOverlayStore } from './OverlayLayerProvider';

/** Shows the loading veil while `active` is true and the caller is mounted. */
export function useLoadingVeil(active: boolean) {
  const { holdVeil } = useOverlayStore();
  const holder = useId();

  useEffect(() => {
    if (!active) return;
    holdVeil(holder, true);
    return () => holdVeil(holder, false);
  }, [active, holder, holdVeil]);
}
