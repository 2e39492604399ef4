import { Circle } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { DollarSign } from '../artwork/DollarSign';
import { Drawing, SOLID, type TintedPictureProps } from '../artwork/Drawing';

/** A coin. */
export function CashFlowIcon({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[32, 32]} ink={color ?? colors.primary} lineWidth={1.75} {...props}>
      <Circle cx={16} cy={16} r={16} {...SOLID} opacity={0.2} />
      <Circle cx={16} cy={16} r={9.5} />
      <DollarSign transform="translate(16 16) scale(.62)" lineWidth={2.6} />
    </Drawing>
  );
}
