import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useOverlayStore } from '@/app/ui/overlay/OverlayLayerProvider';
import { backKey } from '@/platform/back-key';

/**
 * Answers Android's back key in place of the navigator. Covered screens stay mounted, so it listens
 * only while its own screen has the focus.
 */
export function useHardwareBack(onBack: () => unknown) {
  const isFocused = useIsFocused();
  const { getState } = useOverlayStore();
  const handleBack = useEffectEvent(() => {
    // The newest listener hears the key first, and this one may be newer than an open dialog's.
    if (getState().modal) return false;
    onBack();
    return true;
  });

  useEffect(() => {
    if (!isFocused) return;
    return backKey.onPress(() => handleBack());
  }, [isFocused]);
}
