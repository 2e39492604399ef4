import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { CalendarDialogProps } from './CalendarDialog';

const CalendarDialog = lazyComponent(() =>
  import('./CalendarDialog').then((m) => m.CalendarDialog),
);

/** A calendar from which one day is picked. It starts from `date` each time that it is shown. */
export function DatePickerModal({ visible, ...props }: CalendarDialogProps & { visible: boolean }) {
  return visible ? <CalendarDialog {...props} /> : null;
}
