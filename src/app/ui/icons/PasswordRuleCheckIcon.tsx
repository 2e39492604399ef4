import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, SOLID, type TintedPictureProps } from '../artwork/Drawing';

/** A white check mark on a disc of `color`. */
export function PasswordRuleCheckIcon({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[14, 14]} ink={color ?? colors.primary} lineWidth={1.5} {...props}>
      <Circle cx={7} cy={7} r={7} {...SOLID} />
      <Path d="m4 7.2 2.2 2.2L10 5" stroke={colors.white} />
    </Drawing>
  );
}
