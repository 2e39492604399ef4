import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, G, Polyline, Rect } from 'react-native-svg';
import { Drawing } from '@/app/ui/artwork/Drawing';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

const WIDTH = 330;
const HEIGHT = 235;
const BAR_COUNT = 21;
const BAR_WIDTH = 10;

/** The centre and heights of a bar at a share of the way from the first (0) to the last (1). */
function barAt(share: number) {
  const saved = 14 + 96 * share;
  return { x: 10 + (WIDTH - 20) * share, saved, grown: saved + 8 + 90 * share ** 2 };
}

function spread(count: number) {
  return Array.from({ length: count }, (_, index) => barAt(index / (count - 1)));
}

const BARS = spread(BAR_COUNT);
const TREND = spread(3 * BAR_COUNT).map(({ x, grown }) => ({ x, y: HEIGHT - grown - 18 }));

/** Savings that grow faster year by year. */
export function GetFitGraphIllustration({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[WIDTH, HEIGHT]} style={[{ width: '100%' }, style]}>
      {BARS.map(({ x, saved, grown }) => (
        <G key={x} fill={colors.gradientLight}>
          <Bar x={x} height={grown} opacity={0.5} />
          <Bar x={x} height={saved} opacity={1} />
        </G>
      ))}
      {TREND.map(({ x, y }, index) => (
        <Circle
          key={x}
          cx={x}
          cy={y}
          r={5}
          fill={colors.accent2}
          opacity={0.15 + (0.6 * index) / TREND.length}
        />
      ))}
      <Polyline
        points={TREND.map(({ x, y }) => `${x},${y}`).join(' ')}
        fill="none"
        stroke={colors.black}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Drawing>
  );
}

/** It runs past the bottom edge, so that only its top is rounded. */
function Bar({ x, height, opacity }: { x: number; height: number; opacity: number }) {
  return (
    <Rect
      transform={`translate(${x - BAR_WIDTH / 2} ${HEIGHT - height})`}
      width={BAR_WIDTH}
      height={height + BAR_WIDTH}
      rx={BAR_WIDTH / 2}
      opacity={opacity}
    />
  );
}
