const SIDE_INSETS = 32;
const DIGIT_WIDTH_IN_EMS = 0.56;

function sizeForWindow(windowWidth: number, jumboSize: number) {
  if (windowWidth >= 410 || windowWidth <= 320) return jumboSize;
  if (windowWidth > 400) return 40;
  return windowWidth > 360 ? 36 : 32;
}

/** A value that would break between two of its digits is drawn just small enough to fit. */
export function projectedValueFontSize(value: string, windowWidth: number, jumboSize: number) {
  const largestThatFits = (windowWidth - SIDE_INSETS) / (value.length * DIGIT_WIDTH_IN_EMS);
  return Math.min(sizeForWindow(windowWidth, jumboSize), Math.floor(largestThatFits));
}
