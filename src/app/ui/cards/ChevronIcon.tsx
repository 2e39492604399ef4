/*
 * Strokes a chevron pointing right, in the given colour or the theme's light body text.
 */
import { View, type ViewProps } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

/**
 * Accepts no view props but `style`, so a caller cannot undo `aria-hidden` here.
 */
export function ChevronIcon({ color, style }: Pick<ViewProps, 'style'> & { color?: string }) {
  const { colors } = useTheme();

  return (
    <View aria-hidden style={[{ width: 10, height: 16 }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 10 16" fill="none">
        <Path
          d="M2 2L8 8L2 14"
          stroke={color ?? colors.bodyTextLight}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}
