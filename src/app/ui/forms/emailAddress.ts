import { z } from 'zod';

/** Zod's own rule refuses addresses that sign-up accepts, such as a&b@example.com. */
export function isEmailAddress(text: string) {
  return z.regexes.html5Email.test(text) && /\.[^.@]{2,}$/.test(text);
}
