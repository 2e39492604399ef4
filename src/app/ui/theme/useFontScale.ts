import { useWindowDimensions } from 'react-native';
import { useTheme } from './ThemeProvider';

const LARGEST_ICON_GROWTH = 0.5;

/** The system font scale, the same capped, and the factor by which icons grow with it. */
export function useFontScale() {
  const { fontScale } = useWindowDimensions();
  const { maxFontMultiplier } = useTheme().sizes;
  const limitedFontScale = Math.min(fontScale, maxFontMultiplier);
  const imageScale = 1 + ((limitedFontScale - 1) * LARGEST_ICON_GROWTH) / (maxFontMultiplier - 1);

  return { fontScale, limitedFontScale, imageScale };
}
