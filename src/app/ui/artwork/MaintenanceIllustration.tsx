import { Circle, G, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, SOLID, WASH, type TintedPictureProps } from './Drawing';

/** A cog over a road barrier. */
export function MaintenanceIllustration({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[89, 100]} ink={color ?? colors.bodyTextLight} {...props}>
      <G opacity={0.6}>
        <Path d="M18 78v20m53-20v20M10 98h16m37 0h16M18 56v-8m53 8v-8" />
        <Path d="M14 78 28 56h12L26 78Zm26 0 14-22h12L52 78Zm26 0 14-22h4l3 4-9 18Z" {...SOLID} />
      </G>
      <Rect transform="translate(2 56)" width={85} height={22} rx={5} />
      <Path
        d="M40 2h9l1.5 6.5 4 2.3 6.3-2 4.5 7.8-4.8 4.6v4.6l4.8 4.6-4.5 7.8-6.3-2-4 2.3L49 45h-9l-1.5-6.5-4-2.3-6.3 2-4.5-7.8 4.8-4.6v-4.6l-4.8-4.6 4.5-7.8 6.3 2 4-2.3Z"
        {...WASH}
      />
      <Circle cx={44.5} cy={23.5} r={6.5} />
    </Drawing>
  );
}
