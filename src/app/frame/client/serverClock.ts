let aheadMs = 0;
let lastSeen = 0;

/** Takes the `Date` header of an answer. People set a phone's clock by hand, for one when they travel. */
export function noteServerTime(date: string | null) {
  const time = Date.parse(date ?? '');
  if (Number.isNaN(time)) return;
  lastSeen = Date.now();
  aheadMs = Math.max(0, lastSeen - time);
}

/**
 * The time by which tokens expire: the phone's, or the backend's if the phone was ahead of it. The token
 * check asks every second, which shows when the clock has been set back.
 */
export function serverNow() {
  const now = Date.now();
  if (now < lastSeen) aheadMs = Math.max(0, aheadMs - (lastSeen - now));
  lastSeen = now;
  return now - aheadMs;
}
