/**
 * For work whose failure has been dealt with already. A caller who waits still sees the rejection;
 * one who does not causes no "unhandled rejection" report.
 */
export function mayBeIgnored<Result>(work: Promise<Result>) {
  work.catch(() => undefined);
  return work;
}
