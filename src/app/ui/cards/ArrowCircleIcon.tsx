/*
 * Draws an arrow pointing right on a rounded disc, four times the theme's base size. `color`
 * changes the disc alone; the arrow keeps the theme's button background.
 */
import { View, type ViewProps } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

export function ArrowCircleIcon({ color, style, ...viewProps }: ViewProps & { color?: string }) {
  const { colors, sizes } = useTheme();
  const disc = color ?? colors.backgroundSecondary;
  const size = sizes.base * 4;

  // The disc's stroke adds 1 on each side, so 28 + 2 fills the view box's width of 30. `style`
  // comes last, so a caller can resize the icon, and the drawing follows its container.
  return (
    <View aria-hidden {...viewProps} style={[{ width: size, height: size }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 30 31" fill="none">
        <Rect
          transform="translate(1 1.5)"
          width={28}
          height={28}
          rx={13}
          fill={disc}
          stroke={disc}
          strokeWidth={2}
        />
        <Path
          d="M9.5 15.5H20.5M16 11L20.5 15.5L16 20"
          stroke={colors.buttonBackground}
          strokeWidth={1.6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}
