/*
 * Draws the figure first and the seal beside it, in the caller's colour or the theme's light text
 * colour.
 */
import { Circle, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, WASH, type TintedPictureProps } from './Drawing';

/** A person with a seal of approval. */
export function IdentityIllustration({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  // The body takes two paths: an open outline that stops short of the seal, and a strokeless wash
  // whose edge curves around it.
  return (
    <Drawing canvas={[95, 100]} ink={color ?? colors.bodyTextLight} {...props}>
      <Circle cx={40} cy={24} r={21} {...WASH} />
      <Path d="M54 58a30 30 0 0 0-8-2H32A30 30 0 0 0 2 86v6h45" />
      <Path
        d="M54 58a30 30 0 0 0-8-2H32A30 30 0 0 0 2 86v6h45a28 28 0 0 1 7-34Z"
        {...WASH}
        stroke="none"
      />
      <Circle cx={72} cy={77} r={21} {...WASH} />
      <Path d="m62 78 7 7 13-15" />
    </Drawing>
  );
}
