/*
 * Shows the wordmark with lettering in the theme's text colour instead of its default black.
 */
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import type { PictureProps } from './Drawing';
import { LogoWordmark } from './LogoWordmark';

export function ForceUpdateWordmark(props: PictureProps) {
  const { colors } = useTheme();

  return <LogoWordmark color={colors.bodyText} {...props} />;
}
