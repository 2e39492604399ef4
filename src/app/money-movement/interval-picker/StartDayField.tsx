import { DateField } from '@/app/ui/controls/date-picker/DateField';
import { toWireDateTime } from '@/app/ui/format/calendarDay';
import { CustomText } from '@/app/ui/text/CustomText';
import { useNow } from '@/app/ui/timing/useNow';
import { startDayRange } from '../schedules/scheduleDays';

interface StartDayFieldProps {
  label: string;
  day: Date | string | null | undefined;
  /** 0 offers today. */
  earliestInDays: number;
  /** Receives the day in the form in which it is stored and sent. */
  onChange: (dateTime: string) => void;
  testID?: string;
}

export function StartDayField({
  label,
  day,
  earliestInDays,
  onChange,
  testID,
}: StartDayFieldProps) {
  const now = useNow();

  function confirm(picked: string) {
    const dateTime = toWireDateTime(picked);
    if (dateTime) onChange(dateTime);
  }

  return (
    <>
      <CustomText unmask mt2>
        {label}
      </CustomText>
      <DateField
        aria-label={label}
        testID={testID}
        date={day}
        validRange={startDayRange(earliestInDays, now)}
        onConfirm={confirm}
      />
    </>
  );
}
