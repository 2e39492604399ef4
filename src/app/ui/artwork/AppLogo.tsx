/*
 * Draws the logo mark, with theme colours for whichever part has none given.
 */
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, type TintedPictureProps } from './Drawing';
import { LogoMark } from './LogoMark';

interface AppLogoProps extends TintedPictureProps {
  /** The colour of the leaf; `color` is the letter's. */
  color2?: string;
}

export function AppLogo({ color, color2, ...props }: AppLogoProps) {
  const { colors } = useTheme();

  // No ink is needed, as the mark colours its own shapes. A caller's props come last and can
  // replace the label.
  return (
    <Drawing canvas={[100, 100]} aria-label="Alderquay" {...props}>
      <LogoMark letter={color ?? colors.bodyText} accent={color2 ?? colors.svgLightPlaceholder} />
    </Drawing>
  );
}
