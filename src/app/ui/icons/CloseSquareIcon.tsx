import { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, type TintedPictureProps } from '../artwork/Drawing';

export function CloseSquareIcon({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[16, 16]} ink={color ?? colors.accent2} lineWidth={2.5} {...props}>
      <Path d="m2 2 12 12m0-12L2 14" />
    </Drawing>
  );
}
