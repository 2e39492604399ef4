import type { LucideIcon } from 'lucide-react-native';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import type { TintedPictureProps } from '../artwork/Drawing';
import { PictureBox } from '../artwork/PictureBox';

interface DiscIconProps extends TintedPictureProps {
  glyph: LucideIcon;
}

/** A glyph of the icon set on a disc of `backgroundColor`. */
export function DiscIcon({ glyph: Glyph, color, backgroundColor, ...props }: DiscIconProps) {
  const { colors } = useTheme();

  return (
    <PictureBox
      canvas={[30, 30]}
      alignCenter
      justifyCenter
      corner={999}
      backgroundColor={backgroundColor ?? colors.cardBackgroundLight}
      {...props}
    >
      <Glyph size="58%" color={color ?? colors.accent2} />
    </PictureBox>
  );
}
