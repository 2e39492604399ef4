export interface ScheduleListOptions {
  /** A list may show the cached schedules while it loads. A form must not start from them. */
  fetchPolicy?: 'cache-and-network' | 'no-cache';
}
