import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs each time the screen comes into view. At the first focus its queries are under way already. */
export function useOnFocus(onFocus: (focus: { isFirst: boolean }) => unknown) {
  const isFocused = useIsFocused();
  const isFirst = useRef(true);
  const announce = useEffectEvent(onFocus);

  useEffect(() => {
    if (!isFocused) return;
    announce({ isFirst: isFirst.current });
    isFirst.current = false;
  }, [isFocused]);
}
