import { applyMask } from '../text/applyMask';
import { digitsOf } from '../text/digitsOf';

/** A 1 typed first, or before a whole number. Any other is what an edit has left of the area code. */
const PREFIX = /^1(?=$|\d{10})/;

export function formatNorthAmerican(text: string) {
  return applyMask(digitsOf(text).replace(PREFIX, ''), '([000]) [000]-[0000]');
}
