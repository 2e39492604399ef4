import { useId } from 'react';
import { useAnimatedProps, type DerivedValue } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Stop } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { AnimatedPath } from '../AnimatedPath';
import { makeAreaGraph, linePath, type Curve } from './curve';
import { PEAK_Y } from './makeGraph';

const LINE_COLOR = '#377DC7';
const BOTTOM_MARGIN = 20;

interface GraphProps {
  curve: DerivedValue<Curve>;
  width: number;
  height: number;
  isEmpty: boolean;
}

export function Graph({ curve, width, height, isEmpty }: GraphProps) {
  const { colors } = useTheme();
  const fade = `fade${useId().replace(/\W/g, '')}`;
  const area = useAnimatedProps(() => ({ d: makeAreaGraph(curve.get(), height) }));
  const line = useAnimatedProps(() => ({ d: linePath(curve.get()) }));
  const tint = isEmpty ? colors.cardBackground : colors.lineChartArea;
  // On a phone, a gradient stop ignores the alpha of its colour.
  const opaqueTint = tint.slice(0, 7);
  const tintOpacity = Number.parseInt(tint.slice(7) || 'FF', 16) / 255;

  return (
    <Svg aria-hidden width={width} height={height + BOTTOM_MARGIN}>
      <Defs>
        <LinearGradient
          id={fade}
          gradientUnits="userSpaceOnUse"
          x1={0}
          x2={0}
          y1={PEAK_Y}
          y2={height}
        >
          <Stop offset={0} stopColor={opaqueTint} stopOpacity={tintOpacity} />
          <Stop offset={1} stopColor={opaqueTint} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <AnimatedPath animatedProps={area} fill={`url(#${fade})`} />
      <AnimatedPath
        animatedProps={line}
        fill="none"
        stroke={isEmpty ? colors.bodyText : LINE_COLOR}
        strokeWidth={2}
        strokeLinejoin="round"
      />
    </Svg>
  );
}
