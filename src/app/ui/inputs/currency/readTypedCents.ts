import { digitsOf } from '../text/digitsOf';

export const LARGEST_TYPED_CENTS = 99_999_999;

/** The amount that a field's digits stand for, or null for a text without any, or too large to accept. */
export function readTypedCents(text: string) {
  const digits = digitsOf(text);
  // Some keypads have a decimal point, which must not clear an amount.
  if (text && !digits) return null;
  return Number(digits) <= LARGEST_TYPED_CENTS ? Number(digits) : null;
}
