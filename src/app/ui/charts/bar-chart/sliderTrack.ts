/** The stretch over which the slider moves, divided evenly among the points. */
export interface SliderTrack {
  start: number;
  end: number;
  spacing: number;
}

/** A touch beyond either end gives an index outside the data. */
export function indexAt({ start, spacing }: SliderTrack, x: number) {
  'worklet';
  return Math.round((x - start) / spacing);
}

export function keepOnTrack({ start, end, spacing }: SliderTrack, x: number) {
  'worklet';
  return x < start ? start + spacing / 2 : Math.min(x, end);
}
