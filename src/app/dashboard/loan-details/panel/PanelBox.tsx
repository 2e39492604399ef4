import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

/** A lighter box on the dark panel. */
export function PanelBox(props: BlockProps) {
  const { colors, sizes } = useTheme();
  return <Block p2 mt1 corner={sizes.base} backgroundColor={colors.secondary} {...props} />;
}
