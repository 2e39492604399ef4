import type { LucideIcon } from 'lucide-react-native';
import { Block } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';

export function BoxedGlyph({ glyph: Glyph }: { glyph: LucideIcon }) {
  const { colors, sizes } = useTheme();
  const { imageScale } = useFontScale();

  return (
    <Block aria-hidden p1 corner={sizes.base} backgroundColor={colors.cardBackground}>
      <Glyph size={2 * sizes.base * imageScale} color={colors.bodyText} />
    </Block>
  );
}
