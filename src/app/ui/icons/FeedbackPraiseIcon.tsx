import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, type PictureProps } from '../artwork/Drawing';

/** A party popper. */
export function FeedbackPraiseIcon(props: PictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[28, 28]} lineWidth={2} {...props}>
      <Path d="m3 25 5-15 10 10Z" fill={colors.house5} stroke={colors.house5} />
      <Path d="m6.3 15 6.7 6.7" stroke={colors.white} />
      <Path d="M13 9c2-2 2-4 1-6m5 12c2-2 4-2 6-1" stroke={colors.accent2} />
      <Path d="m17 11 5-5" stroke={colors.white} />
      <Circle cx={25} cy={3} r={1.5} fill={colors.accent5} />
      <Circle cx={7} cy={4} r={1.5} fill={colors.accent1} />
      <Circle cx={24} cy={21} r={1.5} fill={colors.accent3} />
    </Drawing>
  );
}
