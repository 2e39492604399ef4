import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, type PictureProps } from './Drawing';

const CURVE = 'M1 186c70-8 130-32 176-72 40-34 76-64 110-90';
const GUIDE = '#BACBD0';

// The labels are outlines, so that they scale with the picture and not with the system font.
const TEN = 'm1 2 2.5-2v10M7.5 3a3 3 0 0 1 6 0v4a3 3 0 0 1-6 0Z';
const FIVE = 'M6 0H1.5L1 4.5A3.1 3.1 0 1 1 .8 9';
const YEARS =
  'm0 0 3.5 5.5L7 0M3.5 5.5V10M8 6.7h6.4a3.2 3.2 0 1 0-1 2.4M23.5 3.5V10m0-3.3a3.2 3.2 0 1 0-6.4 0 3.2 3.2 0 0 0 6.4 0M27 3.5V10m0-3.3a3.2 3.2 0 0 1 3.2-3.2M37 3.5h-2.8a1.6 1.6 0 0 0 0 3.2h1.6a1.6 1.6 0 0 1 0 3.3H33';

/** Growth over ten years. */
export function ProjectionChartIllustration(props: PictureProps) {
  const { colors } = useTheme();
  const id = useId();

  return (
    <Drawing canvas={[295, 195]} lineWidth={2} {...props}>
      <Defs>
        <LinearGradient id={`${id}area`} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor={colors.gradientLight} stopOpacity={0.24} />
          <Stop offset={1} stopColor={colors.gradientLight} stopOpacity={0} />
        </LinearGradient>
        <LinearGradient id={`${id}line`}>
          <Stop offset={0} stopColor={colors.primary} />
          <Stop offset={1} stopColor={colors.gradientLight} />
        </LinearGradient>
      </Defs>
      <Path d={`${CURVE}v171H1Z`} fill={`url(#${id}area)`} />
      <Path d="M0 24h287M0 104h287" stroke={GUIDE} strokeWidth={1} strokeDasharray="4 4" />
      <Path d={CURVE} stroke={`url(#${id}line)`} />
      <Circle
        cx={287}
        cy={24}
        r={5}
        fill={colors.questionModalBackground}
        stroke={colors.gradientLight}
      />
      <G stroke={colors.gray5} strokeWidth={1.25}>
        <Path d={TEN} transform="translate(1 7)" />
        <Path d={YEARS} transform="translate(20 7)" />
        <Path d={FIVE} transform="translate(1 87)" />
        <Path d={YEARS} transform="translate(13 87)" />
      </G>
    </Drawing>
  );
}
