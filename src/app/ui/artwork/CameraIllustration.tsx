/*
 * Draws a camera in a single ink, the caller's colour or the theme's `gray3`.
 */
import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, SOLID, WASH, type TintedPictureProps } from './Drawing';

export function CameraIllustration({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  // The lens sets no fill and so stays clear, while the body gets a wash and the small dot is
  // solid.
  return (
    <Drawing canvas={[100, 100]} ink={color ?? colors.gray3} {...props}>
      <Path
        d="M10 26h16l8-12h32l8 12h16a8 8 0 0 1 8 8v44a8 8 0 0 1-8 8H10a8 8 0 0 1-8-8V34a8 8 0 0 1 8-8Z"
        {...WASH}
      />
      <Circle cx={50} cy={54} r={19} />
      <Path d="M41 54a9 9 0 0 1 9-9" />
      <Circle cx={84} cy={39} r={3.5} {...SOLID} />
    </Drawing>
  );
}
