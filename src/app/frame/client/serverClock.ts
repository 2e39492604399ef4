/** A phone puts its own clock right by less. */
const SET_BY_HAND_MS = 60_000;

/** People set a phone's clock by hand, for one when they travel. */
let aheadMs = 0;
let lastSeen = 0;

/**
 * Takes the `Date` header of an answer, and the phone's time when it was asked for: by the time that the
 * answer is read, the phone may have slept, or its clock been set.
 */
export function noteServerTime(date: string | null, askedAt: number) {
  const time = Date.parse(date ?? '');
  if (Number.isNaN(time)) return;
  aheadMs = Math.max(0, askedAt - time);
  lastSeen = askedAt;
}

/** The time by which tokens expire: the phone's, or the backend's if the phone is ahead of it. */
export function serverNow() {
  const now = Date.now();
  // Whoever sets the clock back sets it right.
  if (now < lastSeen - SET_BY_HAND_MS) aheadMs = 0;
  lastSeen = now;
  return now - aheadMs;
}
