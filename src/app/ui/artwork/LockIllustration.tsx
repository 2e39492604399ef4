/*
 * Draws the padlock in one ink, the caller's or the theme's `accent2`.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, SOLID, WASH, type TintedPictureProps } from './Drawing';

/** A padlock in a ring. */
export function LockIllustration({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  // The ring's radius of 48 plus half its line of 4 just reaches the canvas edge. The shackle ends
  // at y 44, where the body begins.
  return (
    <Drawing canvas={[100, 100]} ink={color ?? colors.accent2} {...props}>
      <Circle cx={50} cy={50} r={48} />
      <Rect transform="translate(29 44)" width={42} height={31} rx={6} {...WASH} />
      <Path d="M37 44v-8a13 13 0 0 1 26 0v8M50 58v8" />
      <Circle cx={50} cy={57} r={4.5} {...SOLID} />
    </Drawing>
  );
}
