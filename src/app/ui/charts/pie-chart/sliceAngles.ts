import { OrientDirection } from '../OrientDirection';

export interface PieSlice {
  value?: number | null;
  color: string;
}

const FULL_TURN = 2 * Math.PI;
const NEARLY_FULL_TURN = FULL_TURN - 0.001;
const HALF_SEPARATOR = 0.025;

const DIRECTION_ANGLES: Record<OrientDirection, number> = {
  top: 0,
  right: Math.PI / 2,
  bottom: Math.PI,
  left: (3 * Math.PI) / 2,
};

/** Each slice's arc, in radians clockwise from twelve o'clock. */
export function sliceAngles(
  slices: readonly PieSlice[],
  direction: OrientDirection = OrientDirection.Top,
  showSeparators = false,
) {
  const share = ({ value }: PieSlice) => Math.max(value || 0, 0);
  const total = slices.reduce((sum, slice) => sum + share(slice), 0);
  const inset = showSeparators && slices.length > 1 ? HALF_SEPARATOR : 0;
  let boundary = DIRECTION_ANGLES[direction];

  return slices.map((slice, index) => {
    const exactSpan = total > 0 ? (share(slice) / total) * FULL_TURN : 0;
    const span = exactSpan > NEARLY_FULL_TURN ? FULL_TURN : exactSpan;
    const start = index === 0 ? boundary - span / 2 : boundary;
    boundary = start + span;
    return { color: slice.color, startAngle: start + inset, endAngle: boundary - inset };
  });
}
