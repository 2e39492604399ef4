import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, type TintedPictureProps } from '../artwork/Drawing';

export interface StepIconProps extends TintedPictureProps {
  numberColor?: string;
}

/** A disc of 24 units with the path of a digit on it. */
export function StepIcon({
  digit,
  color,
  numberColor,
  ...props
}: StepIconProps & { digit: string }) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[24, 24]} lineWidth={1.75} {...props}>
      <Circle cx={12} cy={12} r={12} fill={color ?? colors.primary} />
      <Path d={digit} stroke={numberColor ?? colors.buttonBackground} />
    </Drawing>
  );
}
