import { useWindowDimensions } from 'react-native';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

/** The size of a graph that fills the page between its side insets. */
export function useChartSize() {
  const { sizes } = useTheme();
  const width = useWindowDimensions().width - sizes.base * 4;
  return { width, height: width * 0.75 };
}
