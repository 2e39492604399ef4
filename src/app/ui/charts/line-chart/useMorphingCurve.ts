import { useState } from 'react';
import { useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { blendCurves, type Curve } from './curve';

/** The curve to draw, which flows from the one shown to another when `show` is called. */
export function useMorphingCurve(curves: Curve[], initialIndex: number) {
  const [chosenIndex, setChosenIndex] = useState(initialIndex);
  // The runtime has its own copy of the ends, so they change in the same frame as the progress.
  const ends = useSharedValue({ from: initialIndex, to: initialIndex });
  const progress = useSharedValue(1);
  const lastIndex = curves.length - 1;

  const curve = useDerivedValue(() => {
    const from = curves[Math.min(ends.get().from, lastIndex)] ?? [];
    const to = curves[Math.min(ends.get().to, lastIndex)] ?? [];
    return blendCurves(from, to, progress.get());
  });

  function show(index: number) {
    setChosenIndex(index);
    ends.set({ from: chosenIndex, to: index });
    progress.set(0);
    progress.set(withTiming(1));
  }

  return { curve, shownIndex: Math.min(chosenIndex, lastIndex), show };
}
