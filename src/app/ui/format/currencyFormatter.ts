const ONE_CENT = 0.01;
const UNREADABLE_AMOUNT = '$-';

/** Works on the number's decimal text, so that no arithmetic can lose a cent (19.99 * 100). */
function splitDigits(dollars: number) {
  // Anything smaller is written with an exponent.
  const text = Math.abs(dollars) < 1e-6 ? '0' : String(dollars);
  const [whole = '0', fraction = ''] = text.split('.');
  return { whole: whole.replace(/\B(?=(\d{3})+$)/g, ','), fraction };
}

/** Fractions of a cent are cut, never rounded: an investor is not shown money they do not have. */
function format(amount: number | null | undefined, allowNegative = false, withCents = true) {
  const dollars = amount ?? 0;
  if (!Number.isFinite(dollars)) return UNREADABLE_AMOUNT;
  if (dollars < ONE_CENT && !allowNegative) return '$0.00';
  if (dollars < ONE_CENT && !withCents) return '$0';

  const { whole, fraction } = splitDigits(dollars);
  return withCents ? `$${whole}.${fraction.padEnd(2, '0').slice(0, 2)}` : `$${whole}`;
}

/** An amount that is still being typed: its decimals are neither padded nor cut. */
function formatForNumberPad(dollars: number, withDecimal = false) {
  if (!Number.isFinite(dollars) || dollars < ONE_CENT) return '$0';

  const { whole, fraction } = splitDigits(dollars);
  return withDecimal ? `$${whole}.${fraction}` : `$${whole}`;
}

/** Both operations take dollars. */
export const currencyFormatter = { format, formatForNumberPad };
