import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { ScreenLayoutHandle } from '@/app/ui/layout/ScreenLayout';

/** Gives the `ref` for a `ScreenLayout` that starts at its top whenever it is returned to. */
export function useScrollToTopOnFocus() {
  const layoutRef = useRef<ScreenLayoutHandle>(null);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFocused) layoutRef.current?.scrollTo({ y: 0, animated: true });
  }, [isFocused]);

  return layoutRef;
}
