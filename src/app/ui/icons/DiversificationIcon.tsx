import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { DollarSign } from '../artwork/DollarSign';
import { Drawing, SOLID, type TintedPictureProps } from '../artwork/Drawing';

/** A coin that branches three ways. */
export function DiversificationIcon({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[32, 32]} ink={color ?? colors.primary} lineWidth={1.75} {...props}>
      <Circle cx={16} cy={16} r={16} {...SOLID} opacity={0.2} />
      <Circle cx={16} cy={10.5} r={6} />
      <DollarSign transform="translate(16 10.5) scale(.38)" lineWidth={3.2} />
      <Path d="M16 17v6m-7 0v-3h14v3" />
      {[7, 14, 21].map((x) => (
        <Rect key={x} transform={`translate(${x} 22.5)`} width={4} height={4} rx={1} {...SOLID} />
      ))}
    </Drawing>
  );
}
