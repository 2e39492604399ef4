import { useState } from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

/**
 * A view's width, and the `onLayout` that measures it. Until then it is that of a page between its
 * side insets, so that a chart there does not change its size as it appears.
 */
export function useLayoutWidth() {
  const window = useWindowDimensions();
  const { sizes } = useTheme();
  const [measured, setMeasured] = useState<number>();

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A covered screen reports no width.
    if (layout.width > 0) setMeasured(layout.width);
  }

  return [measured ?? window.width - 4 * sizes.base, onLayout] as const;
}
