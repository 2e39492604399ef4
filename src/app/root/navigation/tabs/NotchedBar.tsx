import { curveBasis, line } from 'd3-shape';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

export const BAR_HEIGHT = 49;

/** The control points of the notch, measured from its centre and from the bar's top edge. */
const NOTCH_POINTS: [number, number][] = [
  [-100, 0],
  [-79, 0],
  [-28, -6],
  [-23, 26],
  [23, 26],
  [28, -6],
  [79, 0],
  [100, 0],
];

/** Twice as wide as the bar, so that it still covers it wherever the notch slides. */
export function NotchedBar({ barWidth, tabWidth }: { barWidth: number; tabWidth: number }) {
  const { colors } = useTheme();
  const width = 2 * barWidth;
  const centre = barWidth + tabWidth / 2;
  const notch = line()
    .x(([x]) => centre + x)
    .curve(curveBasis)(NOTCH_POINTS);
  const topEdge = `M0,0${notch?.replace('M', 'L') ?? ''}H${width}`;

  return (
    <Svg width={width} height={BAR_HEIGHT}>
      <Path d={`${topEdge}V${BAR_HEIGHT}H0Z`} fill={colors.tabBarBackground} />
      <Path d={topEdge} fill="none" stroke={colors.tabBarBorder} strokeWidth={1} />
    </Svg>
  );
}
