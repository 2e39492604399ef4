/** A removed schedule goes at once: until its list had reloaded, it could be cancelled again. */
export function withoutSchedule<Schedule extends { id: string }>(
  schedules: Schedule[] | null,
  removedId: number,
) {
  return schedules && schedules.filter(({ id }) => Number(id) !== removedId);
}
