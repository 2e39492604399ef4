import type { User } from './types.ts';

/**
 * Something that an outside party finishes in its own time: an identity check, a bank's answer.
 * The wait counts from the user's current or next request, so a seeded state is seen first.
 */
export function later(user: User, seconds: number, apply: () => void) {
  user.upcoming.push({ seconds, apply });
}

export function applyDueChanges(user: User) {
  const now = Date.now();
  for (const change of user.upcoming) change.dueAt ??= now + change.seconds * 1000;
  applyChanges(user, ({ dueAt = now }) => dueAt <= now);
}

export function applyChanges(user: User, isDue = (_change: { dueAt?: number }) => true) {
  const due = user.upcoming.filter(isDue);
  user.upcoming = user.upcoming.filter((change) => !due.includes(change));
  for (const change of due) change.apply();
}
