import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, type TintedPictureProps } from '../artwork/Drawing';

/** A check mark in a ring, or on a disc when it is given a `backgroundColor`. */
export function CheckCircleIcon({ color, backgroundColor, ...props }: TintedPictureProps) {
  const { colors } = useTheme();
  const ink = color ?? colors.accent2;

  return (
    <Drawing canvas={[100, 100]} ink={ink} lineWidth={8} {...props}>
      <Circle
        cx={50}
        cy={50}
        r={46}
        fill={backgroundColor ?? 'none'}
        stroke={backgroundColor ?? ink}
      />
      <Path d="m30 52 14 14 27-30" />
    </Drawing>
  );
}
