import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Makes the move some time after it has become due, but only while the screen is the one shown. */
export function useDelayedMove(isDue: boolean, move: () => void, delayMs = 0) {
  const isFocused = useIsFocused();
  const makeMove = useEffectEvent(move);

  useEffect(() => {
    if (!isDue || !isFocused) return;
    const timer = setTimeout(() => makeMove(), delayMs);
    return () => clearTimeout(timer);
  }, [isDue, isFocused, delayMs]);
}
