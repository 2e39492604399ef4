import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { backKey } from '@/platform/back-key';

/**
 * Answers Android's back key in place of the navigator. Covered screens stay mounted, so it listens
 * only while its own screen has the focus.
 */
export function useHardwareBack(onBack: () => unknown, enabled = true) {
  const isFocused = useIsFocused();
  const handleBack = useEffectEvent(onBack);

  useEffect(() => {
    if (!isFocused || !enabled) return;
    return backKey.onPress(() => {
      handleBack();
      return true;
    });
  }, [isFocused, enabled]);
}
