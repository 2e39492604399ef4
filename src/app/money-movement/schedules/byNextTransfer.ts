import { readCalendarDay } from '@/app/ui/format/calendarDay';

interface Dated {
  nextTransferOn: string | null;
}

const timeOf = ({ nextTransferOn }: Dated) =>
  readCalendarDay(nextTransferOn)?.getTime() ?? Number.MAX_SAFE_INTEGER;

/** A copy with the earliest next transfer first and the undated last. Ties keep their order. */
export function byNextTransfer<Schedule extends Dated>(
  schedules: readonly Schedule[] | null | undefined,
) {
  return [...(schedules ?? [])].sort((a, b) => timeOf(a) - timeOf(b));
}
