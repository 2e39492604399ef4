import { curveBasis, line } from 'd3-shape';
import Svg, { Path } from 'react-native-svg';
import { TAB_BAR } from '@/app/frame/navigation/TabBarClearance';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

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

/** The drawing's top edge, with the notch over the first tab of its right half. */
function getPath(tabWidth: number, barWidth: number) {
  const centre = barWidth + tabWidth / 2;
  const notch = line()
    .x(([x]) => centre + x)
    .curve(curveBasis)(NOTCH_POINTS);
  return `M0,0${notch?.replace('M', 'L') ?? ''}H${2 * barWidth}`;
}

/** Twice as wide as the bar, so that it still covers it wherever the notch slides. */
export function NotchedBar({ barWidth, tabWidth }: { barWidth: number; tabWidth: number }) {
  const { colors } = useTheme();
  const width = 2 * barWidth;
  const topEdge = getPath(tabWidth, barWidth);

  return (
    <Svg width={width} height={TAB_BAR.height}>
      <Path d={`${topEdge}V${TAB_BAR.height}H0Z`} fill={colors.tabBarBackground} />
      <Path d={topEdge} fill="none" stroke={colors.tabBarBorder} strokeWidth={1} />
    </Svg>
  );
}
