import { useAnimatedProps, type SharedValue } from 'react-native-reanimated';
import { AnimatedPath } from '../AnimatedPath';
import type { BarLayout } from './barLayout';

interface BarsProps {
  bars: BarLayout['frontBars'];
  layout: BarLayout;
  /** From 0, flat on the baseline, to 1, full height. */
  growth: SharedValue<number>;
  color: string;
}

function roundTopBar(centre: number, bottom: number, width: number, height: number) {
  'worklet';
  if (height <= 0) return '';
  const rx = width / 2;
  const ry = Math.min(rx, height);
  return `M${centre - rx},${bottom}V${bottom - height + ry}a${rx},${ry} 0 0 1 ${width},0V${bottom}Z`;
}

/** One series as a single path, which the animation runtime rebuilds at each frame. */
export function Bars({ bars, layout: { baseline, barWidth }, growth, color }: BarsProps) {
  const animatedProps = useAnimatedProps(() => ({
    d: bars
      .map(({ x, height }) => roundTopBar(x, baseline.y, barWidth, height * growth.get()))
      .join(''),
  }));

  return <AnimatedPath animatedProps={animatedProps} fill={color} />;
}
