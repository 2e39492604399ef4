import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Drawing } from '@/app/ui/artwork/Drawing';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

const COLUMNS = 6;
const DAYS = Array.from({ length: 4 * COLUMNS }, (_, day) => day);
const TRANSFER_DAYS = [1, 16];
const BANKNOTE_PLACES = [
  'translate(6 96) rotate(-22)',
  'translate(8 132) rotate(8)',
  'translate(238 52) rotate(16)',
  'translate(228 130) rotate(-14)',
];

/** A month with two transfer days, between banknotes. */
export function CalendarLargeIllustration({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[326, 205]} style={[{ width: '100%' }, style]}>
      {BANKNOTE_PLACES.map((place) => (
        <G key={place} transform={place} fill="none" stroke={colors.white} strokeWidth={2}>
          <Rect width={84} height={46} rx={5} fill={colors.accent3} />
          <Rect transform="translate(6 6)" width={72} height={34} rx={3} />
          <Circle cx={42} cy={23} r={9} />
        </G>
      ))}
      <Rect
        transform="translate(71 18)"
        width={184}
        height={176}
        rx={12}
        fill={colors.white}
        stroke={colors.gray2}
        strokeWidth={2}
      />
      <Path d="M70 58V30a13 13 0 0 1 13-13h160a13 13 0 0 1 13 13v28Z" fill={colors.primary} />
      {[108, 210].map((x) => (
        <Rect
          key={x}
          transform={`translate(${x} 6)`}
          width={8}
          height={26}
          rx={4}
          fill={colors.gradientDark}
        />
      ))}
      {DAYS.map((day) => (
        <Rect
          key={day}
          transform={`translate(${85 + 27 * (day % COLUMNS)} ${72 + 28 * Math.floor(day / COLUMNS)})`}
          width={21}
          height={21}
          rx={4}
          fill={TRANSFER_DAYS.includes(day) ? colors.accent3 : colors.gray2}
        />
      ))}
    </Drawing>
  );
}
