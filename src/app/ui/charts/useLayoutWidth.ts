import { useState } from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';

/** A view's width, and the `onLayout` that measures it. Until then it is the window's. */
export function useLayoutWidth() {
  const window = useWindowDimensions();
  const [measured, setMeasured] = useState<number>();

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A covered screen reports no width.
    if (layout.width > 0) setMeasured(layout.width);
  }

  return [measured ?? window.width, onLayout] as const;
}
