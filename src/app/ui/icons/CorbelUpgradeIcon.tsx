import { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, WASH, type TintedPictureProps } from '../artwork/Drawing';

interface CorbelUpgradeIconProps extends TintedPictureProps {
  /** The colour of the three strokes; `color` is the star's. */
  accent?: string;
}

export function CorbelUpgradeIcon({ color, accent, ...props }: CorbelUpgradeIconProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[65, 73]} ink={color ?? colors.bodyTextLight} {...props}>
      <Path
        d="m28 20 7.6 16.5L53.5 39 40.3 51.3 43.8 69 28 60.2 12.2 69l3.5-17.7L2.5 39l17.9-2.5Z"
        strokeWidth={5}
        {...WASH}
      />
      <Path d="m38 15 6-11m2 18L60 8m-6 21 8-4" stroke={accent ?? colors.primary} />
    </Drawing>
  );
}
