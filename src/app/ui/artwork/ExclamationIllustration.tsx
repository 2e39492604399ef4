/*
 * Draws an exclamation mark whose bar passes through the gap atop a ring, with lines twice the
 * default width.
 */
import { Circle, Path } from 'react-native-svg';
import { Drawing, SOLID, type PictureProps } from './Drawing';

export function ExclamationIllustration({ color, ...props }: PictureProps & { color: string }) {
  return (
    <Drawing canvas={[97, 100]} ink={color} lineWidth={8} {...props}>
      <Path d="M32 11.2a44 44 0 1 0 33 0M48.5 4v52" />
      <Circle cx={48.5} cy={73} r={6} {...SOLID} />
    </Drawing>
  );
}
