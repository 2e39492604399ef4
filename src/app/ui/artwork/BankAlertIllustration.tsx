/*
 * Layers a warning badge over the shared bank drawing, in one ink taken from the caller or the
 * theme.
 */
import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { BankBuilding } from './BankBuilding';
import { Drawing, SOLID, WASH, type TintedPictureProps } from './Drawing';

/** A bank with an exclamation mark over its corner. */
export function BankAlertIllustration({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  // Order matters: the background disc hides the bank's corner, leaving 4 clear units around the
  // badge, whose outline reaches 23 of its 27.
  return (
    <Drawing canvas={[114, 100]} ink={color ?? colors.backgroundInverse} {...props}>
      <BankBuilding transform="translate(12 4)" />
      <Circle cx={88} cy={74} r={27} fill={colors.background} stroke="none" />
      <Circle cx={88} cy={74} r={21} {...WASH} />
      <Path d="M88 63v13" />
      <Circle cx={88} cy={84} r={2.75} {...SOLID} />
    </Drawing>
  );
}
