import { withLatinDigits } from '../text/digitsOf';

export const LARGEST_TYPED_CENTS = 99_999_999;

/** The amount that a field's digits stand for, or null when it is too large to accept. */
export function readTypedCents(text: string) {
  const cents = Number(/^\d*/.exec(withLatinDigits(text))?.[0]);
  return cents <= LARGEST_TYPED_CENTS ? cents : null;
}
