const monthsText = (months: number) =>
  months !== 0 && Number.isInteger(months) ? String(months) : months.toFixed(1);

/** "12mo", or "6 - 12.5mo". */
export function termText({ min, max }: { min: number; max: number }) {
  return min === max ? `${monthsText(min)}mo` : `${monthsText(min)} - ${monthsText(max)}mo`;
}
