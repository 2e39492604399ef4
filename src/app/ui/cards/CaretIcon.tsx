/*
 * Draws a small solid triangle pointing down, with rounded corners. `SectionHeader` turns it by
 * 270 degrees, to point right, while collapsed.
 */
import { View, type ViewProps } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

export function CaretIcon({ fill, style, ...viewProps }: ViewProps & { fill?: string }) {
  const { colors } = useTheme();

  // `style` follows the default 11 by 6, so a caller can resize it.
  return (
    <View aria-hidden {...viewProps} style={[{ width: 11, height: 6 }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 11 6">
        <Path
          d="M1.2 0H9.8Q11.2 0 10.2 1.1L6.2 5.5Q5.5 6.2 4.8 5.5L0.8 1.1Q-0.2 0 1.2 0Z"
          fill={fill ?? colors.bodyTextLight}
        />
      </Svg>
    </View>
  );
}
