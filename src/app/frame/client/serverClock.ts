/** A phone puts its own clock right by less. */
const SET_BY_HAND_MS = 60_000;

let aheadMs = 0;
let lastSeen = 0;

/**
 * Takes the `Date` header of an answer, and when that was asked for: a phone can sleep before it reads the
 * answer. People set its clock by hand, for one when they travel.
 */
export function noteServerTime(date: string | null, askedAt: number) {
  const time = Date.parse(date ?? '');
  if (Number.isNaN(time)) return;
  aheadMs = Math.max(0, askedAt - time);
  lastSeen = Date.now();
}

/** The time by which tokens expire: the phone's, or the backend's if the phone is ahead of it. */
export function serverNow() {
  const now = Date.now();
  // Whoever sets the clock back sets it right.
  if (now < lastSeen - SET_BY_HAND_MS) aheadMs = 0;
  lastSeen = now;
  return now - aheadMs;
}
