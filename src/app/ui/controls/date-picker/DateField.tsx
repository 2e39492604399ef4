import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { SelectBox } from '../SelectBox';
import type { CalendarDialogProps } from './CalendarDialog';
import { DatePickerModal } from './DatePickerModal';

interface DateFieldProps
  extends
    Pick<CalendarDialogProps, 'date' | 'validRange' | 'onConfirm'>,
    Omit<BlockProps, 'onPress'> {
  /** What the day is for. */
  'aria-label': string;
  isError?: boolean;
}

/** A box that looks like a dropdown, shows a day and opens the date picker. */
export function DateField({
  date,
  validRange,
  onConfirm,
  'aria-label': name,
  isError,
  testID,
  ...blockProps
}: DateFieldProps) {
  const [isOpen, setIsOpen] = useState(false);

  return (
    <Block mb1 {...blockProps}>
      <SelectBox
        name={name}
        text={formatCalendarDay(date)}
        placeholder="Select date"
        icon={CalendarDays}
        isOpen={isOpen}
        isError={isError}
        testID={testID}
        onPress={() => {
          Keyboard.dismiss();
          setIsOpen(true);
        }}
      />
      <DatePickerModal
        visible={isOpen}
        date={date}
        validRange={validRange}
        onConfirm={(day) => {
          setIsOpen(false);
          onConfirm(day);
        }}
        onDismiss={() => setIsOpen(false)}
      />
    </Block>
  );
}
