import { Circle, G, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, SOLID, WASH, type TintedPictureProps } from './Drawing';

/** A thought cloud with three dots. */
export function ThoughtBubbleIllustration({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[98, 100]} ink={color ?? colors.bodyText} {...props}>
      <G transform="translate(1 2) scale(.96)">
        <Path
          d="M24 62a20 20 0 0 1-4-39.6A21 21 0 0 1 56 10a18 18 0 0 1 27 15 19 19 0 0 1-11 36.4A17 17 0 0 1 47 66a17 17 0 0 1-23-4Z"
          {...WASH}
        />
        {[33, 49, 65].map((x) => (
          <Circle key={x} cx={x} cy={39} r={4} {...SOLID} />
        ))}
      </G>
      <Circle cx={21} cy={80} r={7} {...WASH} />
      <Circle cx={7} cy={94} r={3.5} />
    </Drawing>
  );
}
