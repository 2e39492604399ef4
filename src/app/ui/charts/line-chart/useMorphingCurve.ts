import { useState } from 'react';
import { useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { blendCurves, type Curve } from './curve';

/** The curve to draw, which flows from the one shown to another when `transitionStart` is called. */
export function useMorphingCurve(curves: Curve[], initialIndex: number) {
  const [chosenIndex, setChosenIndex] = useState(initialIndex);
  // The runtime has its own copy of the ends, so they change in the same frame as the progress.
  const indexState = useSharedValue({
    animationStartIndex: initialIndex,
    animationEndIndex: initialIndex,
  });
  const progress = useSharedValue(1);
  const lastIndex = curves.length - 1;

  const curve = useDerivedValue(() => {
    const { animationStartIndex, animationEndIndex } = indexState.get();
    const from = curves[Math.min(animationStartIndex, lastIndex)] ?? [];
    const to = curves[Math.min(animationEndIndex, lastIndex)] ?? [];
    return blendCurves(from, to, progress.get());
  });

  function transitionStart(index: number) {
    setChosenIndex(index);
    indexState.set({ animationStartIndex: chosenIndex, animationEndIndex: index });
    progress.set(0);
    progress.set(withTiming(1));
  }

  return { curve, shownIndex: Math.min(chosenIndex, lastIndex), transitionStart };
}
