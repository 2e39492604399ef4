/**
 * A chain of cubic Bézier segments: x and y of the start, then of each segment's two control
 * points and its end. Plain numbers, so that the animation runtime can blend two at every frame.
 */
export type Curve = number[];

const SEGMENT_LENGTH = 6;
const BISECTIONS = 16;

/** Curves of different lengths cannot be blended, so the chart jumps straight to the second. */
export function blendCurves(from: Curve, to: Curve, progress: number): Curve {
  'worklet';
  if (from.length !== to.length) return to;
  return to.map((end, index) => (from[index] ?? end) * (1 - progress) + end * progress);
}

export function linePath(curve: Curve) {
  'worklet';
  if (curve.length < SEGMENT_LENGTH) return '';
  return `M${curve[0]} ${curve[1]}C${curve.slice(2).join(' ')}`;
}

export function makeAreaGraph(curve: Curve, bottom: number) {
  'worklet';
  const line = linePath(curve);
  return line && `${line}V${bottom}H${curve[0]}Z`;
}

/** One coordinate of the segment whose start point has that coordinate at `offset`. */
function coordinateAt(curve: Curve, offset: number, t: number) {
  'worklet';
  const u = 1 - t;
  return [u * u * u, 3 * u * u * t, 3 * u * t * t, t * t * t].reduce(
    (sum, weight, point) => sum + weight * (curve[offset + 2 * point] ?? 0),
    0,
  );
}

/** The curve's y at `x`, or 0 where it does not reach. */
export function curveYAt(curve: Curve, x: number) {
  'worklet';
  for (let offset = 0; offset + SEGMENT_LENGTH < curve.length; offset += SEGMENT_LENGTH) {
    if (x < (curve[offset] ?? 0) || x > (curve[offset + SEGMENT_LENGTH] ?? 0)) continue;

    let t = 0.5;
    for (let halving = 2; halving <= BISECTIONS; halving++) {
      t += (coordinateAt(curve, offset, t) < x ? 1 : -1) / 2 ** halving;
    }
    return coordinateAt(curve, offset + 1, t);
  }
  return 0;
}
