import { Circle } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, type PictureProps } from '../artwork/Drawing';
import { LogoMark } from '../artwork/LogoMark';

/** The logo on a white disc. */
export function LogoBadgeIcon(props: PictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[32, 32]} {...props}>
      <Circle cx={16} cy={16} r={16} fill={colors.white} />
      <LogoMark
        letter={colors.black}
        accent={colors.primary}
        transform="translate(4 3) scale(.24)"
      />
    </Drawing>
  );
}
