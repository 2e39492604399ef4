import { currencyFormatter } from './currencyFormatter';
import { formatCents } from './formatCents';
import { removeCents } from './removeCents';

const THOUSAND_DOLLARS_IN_CENTS = 100_000;
const MILLION_DOLLARS_IN_CENTS = 100_000_000;

export interface DollarDigitsOptions {
  /** "12.3K" or "1.2M". */
  abbreviate?: boolean;
  shouldRemoveCents?: boolean;
}

function abbreviated(cents: number) {
  if (cents <= 0) return '$0';

  const inMillions = cents > MILLION_DOLLARS_IN_CENTS;
  const unit = inMillions ? MILLION_DOLLARS_IN_CENTS : THOUSAND_DOLLARS_IN_CENTS;
  const text = currencyFormatter.format(cents / unit);
  return `${text.endsWith('00') ? removeCents(text) : text.slice(0, -1)}${inMillions ? 'M' : 'K'}`;
}

/** An amount in cents as it is written after a dollar sign. */
export function dollarDigits(cents: number, options: DollarDigitsOptions = {}): string {
  if (options.abbreviate && Number.isFinite(cents)) return abbreviated(cents).slice(1);

  const text = formatCents(cents);
  return (options.shouldRemoveCents ? removeCents(text) : text).slice(1);
}
