import { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, type TintedPictureProps } from '../artwork/Drawing';

export function CloseIcon({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[16, 17]} ink={color ?? colors.accent2} lineWidth={2.5} {...props}>
      <Path d="m2 2.5 12 12m0-12-12 12" />
    </Drawing>
  );
}
