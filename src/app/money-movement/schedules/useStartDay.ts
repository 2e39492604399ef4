import { useState } from 'react';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { SnackbarType, strings } from '@/app/vocabulary';
import { hasStartDay, upcomingDay } from './scheduleDays';

const { START_MOVED_TITLE, START_MOVED_MESSAGE } = strings.RECURRING_TRANSFERS;

/** The day from which a schedule that is about to be sent runs. It may pass while the user waits. */
export function useStartDay(
  wanted: string | Date | undefined,
  interval: string | null | undefined,
) {
  const { enqueueSnackbar, removeSnackbars } = useOverlay();
  const [checkedAt, setCheckedAt] = useState(() => new Date());
  const startDay = upcomingDay(wanted, checkedAt);

  /** Calls `send`, unless the day on the screen has passed: the user must see its successor first. */
  function withStartDay(send: (day: string | undefined) => unknown) {
    removeSnackbars();
    const now = new Date();
    const day = upcomingDay(startDay, now);
    if (day === startDay || !hasStartDay(interval)) return void send(day);

    setCheckedAt(now);
    enqueueSnackbar({
      type: SnackbarType.Info,
      title: START_MOVED_TITLE,
      body: START_MOVED_MESSAGE,
    });
  }

  return { startDay, withStartDay };
}
