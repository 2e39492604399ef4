import type { ViewStyle } from 'react-native';
import { useFontScale } from '@/app/ui/theme/useFontScale';

const LARGE_TEXT_SCALE = 1.2;

/** Range buttons share one row; with large system text they are twice as wide, and wrap. */
export function useRangeButtonSize(count: number) {
  const hasLargeText = useFontScale().fontScale > LARGE_TEXT_SCALE;
  const size: ViewStyle = {
    flexGrow: 1,
    flexBasis: hasLargeText ? `${Math.floor(200 / count) - 1}%` : 0,
  };
  return { size, hasLargeText };
}
