import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { DollarSign } from '../artwork/DollarSign';
import { Drawing, type TintedPictureProps } from '../artwork/Drawing';

interface TransferIconProps extends TintedPictureProps {
  /** The path of the arrows around the dollar sign, on a canvas of 40 units. */
  arrows: string;
}

export function TransferIcon({ arrows, color, backgroundColor, ...props }: TransferIconProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[40, 40]} ink={color ?? colors.primary} lineWidth={2} {...props}>
      <Circle
        cx={20}
        cy={20}
        r={20}
        fill={backgroundColor ?? colors.backgroundSecondary}
        stroke="none"
      />
      <Path d={arrows} />
      <DollarSign transform="translate(20 20) scale(.8)" lineWidth={2.5} />
    </Drawing>
  );
}
