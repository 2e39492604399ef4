import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const PAUSE_MS = 250;

/** A list's props for telling, once for each gesture, that the user starts to scroll on. */
export function useScrollStart(onStart: () => void) {
  const last = useRef({ y: 0, movedOnAt: -Infinity });

  // A wheel or a key begins no drag. A list that shrinks scrolls too, but only backwards.
  function onScroll({ nativeEvent, timeStamp }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    const movesOn = y > last.current.y;
    if (movesOn && timeStamp - last.current.movedOnAt > PAUSE_MS) onStart();
    last.current = { y, movedOnAt: movesOn ? timeStamp : last.current.movedOnAt };
  }

  return { onScroll, onScrollBeginDrag: onStart };
}
