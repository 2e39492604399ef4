/*
 * Composes the shield, the coin and its arrows in one ink, the caller's or the theme's text
 * colour, and fades them together through the group's opacity.
 */
import { Circle, G, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { DollarSign } from './DollarSign';
import { Drawing, WASH, type TintedPictureProps } from './Drawing';

/** A shield beside a coin that arrows circle. */
export function InternationalLandingIllustration({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  // The coin's sign is scaled with its stroke: 18 units become 19.8 high, and a line of 3 becomes
  // 3.3.
  return (
    <Drawing canvas={[101, 100]} ink={color ?? colors.bodyText} {...props}>
      <G opacity={0.6}>
        <Path
          d="M28 2c7 5 16 8 26 8v19c0 15-10 25-26 31C12 54 2 44 2 29V10c10 0 19-3 26-8Z"
          {...WASH}
        />
        <Path d="m17 30 8 8 14-16" />
        <Circle cx={70} cy={70} r={17} {...WASH} />
        <DollarSign transform="translate(70 70) scale(1.1)" lineWidth={3} />
        <Path d="M64 43a27.5 27.5 0 0 1 33 22m2-10-2 10-8-6M76 97a27.5 27.5 0 0 1-33-22m-2 10 2-10 8 6" />
      </G>
    </Drawing>
  );
}
