import { digitsOf } from '@/app/ui/inputs/text/digitsOf';

const MOST_DIGITS = 11;

/** The dashes appear with the ninth digit. A surplus digit stays in view, to fail the field's rule. */
export function formatSsn(typed: string, current: string) {
  const digits = digitsOf(typed);
  const isOverlong = digits.length > MOST_DIGITS && digits.length > current.length;
  if (isOverlong && current) return current;
  return digits.replace(/^(\d{3})(\d{2})(\d{4})/, '$1-$2-$3');
}
