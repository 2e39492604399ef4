const LONGEST_PAUSE_MS = 300;
const TAPS_NEEDED = 5;

/** Counts quick taps. The function that it gives says whether this tap completes a series. */
export function createTapSeries() {
  let count = 0;
  let lastTapAt = -Infinity;

  return (now: number) => {
    count = now - lastTapAt > LONGEST_PAUSE_MS ? 1 : count + 1;
    lastTapAt = now;
    if (count < TAPS_NEEDED) return false;
    count = 0;
    return true;
  };
}
