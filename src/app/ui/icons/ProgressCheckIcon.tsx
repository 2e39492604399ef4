import { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, type TintedPictureProps } from '../artwork/Drawing';

export function ProgressCheckIcon({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[10, 8]} ink={color ?? colors.background} lineWidth={1.75} {...props}>
      <Path d="m1 4.2 2.8 2.6L9 1" />
    </Drawing>
  );
}
