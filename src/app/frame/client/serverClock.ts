let aheadMs = 0;

/** Takes the `Date` header of an answer. People set a phone's clock by hand, for one when they travel. */
export function noteServerTime(date: string | null) {
  const time = Date.parse(date ?? '');
  if (!Number.isNaN(time)) aheadMs = Math.max(0, Date.now() - time);
}

/** The time by which tokens expire: the phone's, or the backend's if the phone was ahead of it. */
export const serverNow = () => Date.now() - aheadMs;
