import { Dropdown } from '@/app/ui/controls/dropdown/Dropdown';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { CustomText } from '@/app/ui/text/CustomText';
import { RecurringTransferScheduleInterval, strings } from '@/app/vocabulary';
import { StartDayField } from '../interval-picker/StartDayField';
import { intervalText } from '../schedules/intervalText';
import { hasStartDay, isMissingFromShortMonths } from '../schedules/scheduleDays';
import type { ScheduleDraft } from './useScheduleDraft';

const { Weekly, Biweekly, Monthly, FirstAndFifteenth } = RecurringTransferScheduleInterval;
const { FREQUENCY } = strings.RECURRING_TRANSFERS;

const FREQUENCIES = [
  { label: 'Weekly', value: Weekly, testID: 'weekly' },
  { label: 'Biweekly', value: Biweekly, testID: 'biweekly' },
  { label: 'Monthly', value: Monthly, testID: 'monthly' },
  { label: 'First and Fifteenth', value: FirstAndFifteenth, testID: 'firstFifteenth' },
];

export function TimingFields({ draft, isEditing }: { draft: ScheduleDraft; isEditing: boolean }) {
  const { interval, intervalError, startOnDate, startOnDateError } = draft;

  return (
    <>
      <CustomText unmask>{FREQUENCY}</CustomText>
      {isEditing ? (
        <CustomText semilight medium>
          {intervalText(interval)}
        </CustomText>
      ) : (
        <Dropdown
          testID="recurringFrequencyDropdown"
          aria-label={FREQUENCY}
          items={FREQUENCIES}
          value={interval}
          isError={Boolean(intervalError)}
          onSelectItem={({ value }) => draft.setInterval(value)}
        />
      )}
      {intervalError ? <TextInputHint errorHint errorText={intervalError} /> : null}
      {hasStartDay(interval) && (
        <>
          <StartDayField
            label="Next Transfer On:"
            day={startOnDate}
            earliestInDays={0}
            onChange={draft.setStartOnDate}
          />
          {isMissingFromShortMonths(startOnDate) && (
            <CustomText unmask small italic>
              {`NOTE:${strings.TRANSFERS.RECURRING_TRANSFER_END_OF_MONTH_CAVEAT}`}
            </CustomText>
          )}
        </>
      )}
      {startOnDateError ? <TextInputHint errorHint errorText={startOnDateError} /> : null}
    </>
  );
}
