import type { ReactNode } from 'react';
import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { BankBuilding } from '../artwork/BankBuilding';
import { Drawing, type TintedPictureProps } from '../artwork/Drawing';

interface BankOptionIconProps extends TintedPictureProps {
  withBolt?: boolean;
  /** Drawn behind the building. */
  children?: ReactNode;
}

/** What the ways of linking a bank have in common: a building on a disc tinted with `color`. */
export function BankOptionIcon({ color, withBolt, children, ...props }: BankOptionIconProps) {
  const { colors } = useTheme();
  const tint = color ?? colors.bodyText;

  return (
    <Drawing canvas={[40, 40]} ink={colors.primary} lineWidth={6} {...props}>
      <Circle cx={20} cy={20} r={20} fill={tint} stroke="none" opacity={0.1} />
      {children}
      <BankBuilding transform="translate(8.8 8) scale(.28)" />
      {withBolt && (
        <Path
          d="m32 19-8 10h5l-2 8 9-11h-5Z"
          fill={tint}
          fillOpacity={0.8}
          stroke={colors.background}
          strokeWidth={1}
        />
      )}
    </Drawing>
  );
}
