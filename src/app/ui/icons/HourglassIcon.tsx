import { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, SOLID, type TintedPictureProps } from '../artwork/Drawing';

export function HourglassIcon({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[13, 16]} ink={color ?? colors.error} lineWidth={1.5} {...props}>
      <Path d="M1 1h11M1 15h11M2.5 1v2.5L6.5 8l4-4.5V1m-8 14v-2.5L6.5 8l4 4.5V15" />
      <Path d="m3 15 3.5-4 3.5 4Z" {...SOLID} />
    </Drawing>
  );
}
