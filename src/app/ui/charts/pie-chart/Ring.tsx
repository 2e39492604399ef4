import { arc } from 'd3-shape';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import type { OrientDirection } from '../OrientDirection';
import { sliceAngles, type PieSlice } from './sliceAngles';

const DEFAULT_ARC_WIDTH = 14;
const OUTLINE_WIDTH = 2;

export interface RingProps {
  size: { width: number; height: number };
  data: readonly PieSlice[];
  orientDirection?: OrientDirection;
  /** The ring's thickness. */
  arcWidth?: number;
  /** Cuts a thin gap between slices. */
  showSeparators?: boolean;
  whiteOutline?: boolean;
}

export function Ring({
  size: { width, height },
  data,
  orientDirection,
  arcWidth = DEFAULT_ARC_WIDTH,
  showSeparators,
  whiteOutline,
}: RingProps) {
  const { colors } = useTheme();
  const radii = { outerRadius: Math.min(width, height) / 2, innerRadius: height / 2 - arcWidth };
  const outline = whiteOutline ? OUTLINE_WIDTH : 0;
  const slices = sliceAngles(data, orientDirection, showSeparators)
    .map((slice, index) => ({ ...slice, index, corner: index === 0 ? arcWidth / 2 : 0 }))
    .filter(({ startAngle, endAngle }) => endAngle > startAngle);

  return (
    <Svg width={width + outline} height={height + outline}>
      <G transform={`translate(${width / 2} ${height / 2})`} fill="none">
        {slices.length === 0 && (
          <Circle
            r={radii.outerRadius - arcWidth / 2}
            stroke={colors.backgroundAltInverse}
            strokeWidth={arcWidth}
          />
        )}
        {slices.map((slice) => (
          <Path
            key={slice.index}
            d={arc().cornerRadius(slice.corner)({ ...radii, ...slice }) ?? ''}
            fill={slice.color}
            stroke={colors.white}
            strokeWidth={outline}
          />
        ))}
        {whiteOutline && <Circle r={height / 2 - DEFAULT_ARC_WIDTH} stroke={colors.white} />}
      </G>
    </Svg>
  );
}
