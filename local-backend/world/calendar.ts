// The backend's days are those of the machine's time zone, as the app's look-backs are.

export const DAY_MS = 86_400_000;

/** Noon of that day, or now if today's noon is still to come. */
export function daysAgo(days: number): Date {
  const now = new Date();
  const noon = new Date(now.getFullYear(), now.getMonth(), now.getDate() - days, 12);
  return days === 0 && noon > now ? now : noon;
}

export const daysAhead = (days: number) => daysAgo(-days);

export const daysBetween = (earlier: Date, later: Date) =>
  (later.getTime() - earlier.getTime()) / DAY_MS;

/** The day as yyyy-MM-dd. A text that is already a day is never read as an instant. */
export function dayOf(moment: Date | string): string {
  if (typeof moment === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(moment)) return moment;
  const date = new Date(moment);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
}
