/** An absent value has not loaded, so it reads "-%"; null, like a loss, reads "0%". */
export function formatPercentage(value: number | string | null | undefined, decimals = 1): string {
  if (value === undefined) return '-%';

  const percent = typeof value === 'string' ? Number.parseFloat(value) : (value ?? 0);
  return Number.isFinite(percent) && percent > 0 ? `${percent.toFixed(decimals)}%` : '0%';
}
