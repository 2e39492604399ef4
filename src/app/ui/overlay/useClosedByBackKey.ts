import { useEffect, useEffectEvent } from 'react';
import { backKey } from '@/platform/back-key';

/** Android's back key closes what lies over the page, and the page itself does not hear of it. */
export function useClosedByBackKey(close: () => void, isOpen = true) {
  const handleBack = useEffectEvent(close);

  useEffect(() => {
    if (!isOpen) return;
    return backKey.onPress(() => {
      handleBack();
      return true;
    });
  }, [isOpen]);
}
