import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, SOLID, type TintedPictureProps } from '../artwork/Drawing';

/** A rising arrow. */
export function GrowthIcon({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[32, 32]} ink={color ?? colors.primary} lineWidth={1.75} {...props}>
      <Circle cx={16} cy={16} r={16} {...SOLID} opacity={0.2} />
      <Path d="m7 21 6-6 4 4 8-8m-6 0h6v6" />
    </Drawing>
  );
}
