/*
 * Draws an "i" in a ring, with one colour for all its parts. The drawing scales with `size`,
 * strokes included.
 */
import { View, type ViewProps } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

interface InfoIconProps extends ViewProps {
  size?: number;
  color?: string;
}

export function InfoIcon({ size = 20, color, style, ...viewProps }: InfoIconProps) {
  const { colors } = useTheme();
  const ink = color ?? colors.bodyText;

  // The ring reaches 9.2 + 0.75 = 9.95 from the centre, just inside the view box's 10, so its edge
  // is not cut off.
  return (
    <View aria-hidden {...viewProps} style={[{ width: size, height: size }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 20 20" fill="none">
        <Circle cx={10} cy={10} r={9.2} stroke={ink} strokeWidth={1.5} />
        <Circle cx={10} cy={6} r={1.1} fill={ink} />
        <Path
          d="M8.5 9.2H10V14M8 14H12"
          stroke={ink}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}
