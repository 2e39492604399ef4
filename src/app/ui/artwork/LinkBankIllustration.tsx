/*
 * Places the shared bank and logo drawings on two matching discs, with a dashed arrow between
 * them.
 */
import { Circle, G, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { BankBuilding } from './BankBuilding';
import { Drawing, type PictureProps } from './Drawing';
import { LogoMark } from './LogoMark';

/** A bank and the logo, joined by an arrow that points both ways. */
export function LinkBankIllustration(props: PictureProps) {
  const { colors } = useTheme();

  // Both pictures are centred on their discs: the bank at 15.2 + 80 × .42 / 2 = 32, the logo at
  // 166 + 100 × .44 / 2 = 188. The bank's stroke of 5 shrinks to 2.1, close to the arrow's 2.
  return (
    <Drawing canvas={[220, 64]} ink={colors.primary} {...props}>
      {[32, 188].map((x) => (
        <Circle
          key={x}
          cx={x}
          cy={32}
          r={31}
          fill={colors.white}
          stroke={colors.borderButtonSecondaryBackground}
          strokeWidth={2}
        />
      ))}
      <G strokeWidth={5}>
        <BankBuilding transform="translate(15.2 14) scale(.42)" />
      </G>
      <G strokeWidth={2}>
        <Path d="M78 32h64" strokeDasharray="4 6" />
        <Path d="m82 25-7 7 7 7m56-14 7 7-7 7" />
      </G>
      <LogoMark
        letter={colors.black}
        accent={colors.primary}
        transform="translate(166 8) scale(.44)"
      />
    </Drawing>
  );
}
