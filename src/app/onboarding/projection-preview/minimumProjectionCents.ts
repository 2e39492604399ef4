const DEFAULT_MINIMUM_CENTS = 10_000;

/** Reads the server's minimum first transfer, which is a text of dollars. */
export function minimumProjectionCents(configuredDollars: string | null) {
  const dollars = Number.parseInt(configuredDollars ?? '', 10);
  return Number.isNaN(dollars) ? DEFAULT_MINIMUM_CENTS : dollars * 100;
}
