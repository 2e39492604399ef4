const THOUSANDS = { size: 1_000, suffix: 'K', narrowSpan: 500 };
const MILLIONS = { size: 1_000_000, suffix: 'M', narrowSpan: 500_000 };
const LARGEST_LABELLED_DOLLARS = 100_000_000;

/** A y-axis label. On a narrow axis it gains a decimal, so that neighbouring labels differ. */
export function formatTickLabel(
  dollars: number,
  domainCents: readonly number[] = [],
): string | undefined {
  if (dollars <= 0) return '$0';
  if (dollars < THOUSANDS.size) return `$${dollars}`;
  if (dollars >= LARGEST_LABELLED_DOLLARS) return undefined;

  const unit = dollars < MILLIONS.size ? THOUSANDS : MILLIONS;
  const span = ((domainCents.at(-1) ?? 0) - (domainCents[0] ?? 0)) / 100;
  const precision = span !== 0 && span < unit.narrowSpan ? 100 : 10;
  return `$${Math.round((dollars * precision) / unit.size) / precision} ${unit.suffix}`;
}
