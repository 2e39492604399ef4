const DEFAULT_THRESHOLD_PERCENT = 20;

/** Whether a return is high enough to need explaining. An unreadable threshold is never reached. */
export function isHighReturn(percent: number | null | undefined, threshold: string | null) {
  return (percent ?? 0) >= (threshold ? Number.parseInt(threshold, 10) : DEFAULT_THRESHOLD_PERCENT);
}
