/** A tap that follows another within this time and distance was aimed at what the first one saw. */
export const DOUBLE_TAP_MS = 500;
const DOUBLE_TAP_POINTS = 40;

interface Tap {
  pageX: number;
  pageY: number;
  /** When it happened, which on a busy thread is long before it is handled. */
  timestamp: number;
}

/** A phone's press lists its touches. A browser's is a click, whose `detail` counts the clicks. */
interface PressEvent {
  nativeEvent?: {
    changedTouches?: readonly Tap[];
    detail?: number;
    pageX?: number;
    pageY?: number;
    timeStamp?: number;
  };
}

/** Nothing for a keyboard or TalkBack, which press with no touch and no click to count. */
function tapOf(event: PressEvent | undefined): Tap | undefined {
  const { changedTouches, detail, pageX = 0, pageY = 0, timeStamp = 0 } = event?.nativeEvent ?? {};
  return detail ? { pageX, pageY, timestamp: timeStamp } : changedTouches?.[0];
}

let ignoredUntil = -Infinity;

/** For this long, no tap near the last one can be meant: people have yet to see what has changed. */
export function ignoreTapsInPlace(forMs: number) {
  ignoredUntil = performance.now() + forMs;
}

const follows = (tap: Tap, first: Tap, readyAt = -Infinity) =>
  tap.timestamp <
    Math.max(ignoredUntil, first.timestamp + DOUBLE_TAP_MS, readyAt + DOUBLE_TAP_MS) &&
  Math.hypot(tap.pageX - first.pageX, tap.pageY - first.pageY) < DOUBLE_TAP_POINTS;

let last: (Tap & { series?: string }) | undefined;

// In the browser a script may fill in a form and press its button within milliseconds, and mean it.
globalThis.document?.addEventListener('input', () => (last = undefined));

/**
 * Notes a press, and tells whether it is the second tap of a double tap. By then the first may have
 * brought up another control, uncovered one or given this one a new meaning, so it must be ignored.
 * Taps on controls of one `series` are meant to come quickly, and never count.
 *
 * On a slow phone people tap again when nothing has happened for a second. So the time also counts
 * from when the control came up, or had loaded: `readyAt`, by `performance.now()`, the clock that
 * stamps the taps.
 */
export function isSecondTap(event: PressEvent | undefined, series?: string, readyAt?: number) {
  const tap = tapOf(event);
  if (!tap) return false;

  const first = last;
  last = { pageX: tap.pageX, pageY: tap.pageY, timestamp: tap.timestamp, series };
  if (!first || (series && series === first.series)) return false;

  return follows(tap, first, readyAt);
}

/**
 * Sees every touch as it begins, and claims none. A second tap may land on a veil or a moving page,
 * where no control notes it, and a third must not pass for a fresh one.
 */
export function watchTouch(event: PressEvent) {
  const tap = tapOf(event);
  if (tap && last && follows(tap, last)) last.timestamp = tap.timestamp;
  return false;
}
