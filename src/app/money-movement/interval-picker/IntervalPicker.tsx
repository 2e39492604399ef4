import type { IntervalOption } from '@/app/frame/drafts/ProductInvestment';
import { Dropdown } from '@/app/ui/controls/dropdown/Dropdown';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import { intervalText } from '../schedules/intervalText';
import { hasStartDay, isMissingFromShortMonths } from '../schedules/scheduleDays';
import { intervalDropdownOptions } from './intervalDropdownOptions';
import { StartDayField } from './StartDayField';

interface IntervalPickerProps extends BlockProps {
  isVisible?: boolean;
  interval?: string | null;
  setIntervalValue?: (value: IntervalOption['value']) => void;
  /** A text names the day written in it; a `Date` names its day on the device. */
  startOnDate: Date | string | null | undefined;
  /** Receives the day as "2025-03-05T12:00:00.000Z", ready to be stored and sent. */
  setDateValue: (dateTime: string) => void;
  startOnDateError?: string;
  /** Shows the frequency as text: that of an existing schedule cannot change. */
  editExistingTransfer?: boolean;
}

/** How often a transfer or an investment runs, and from which day. */
export function IntervalPicker({
  isVisible = true,
  interval,
  setIntervalValue,
  startOnDate,
  setDateValue,
  startOnDateError,
  editExistingTransfer,
  ...blockProps
}: IntervalPickerProps) {
  if (!isVisible) return null;

  return (
    <Block {...blockProps}>
      <CustomText unmask>{strings.INVESTMENT_FLOW.FREQUENCY}</CustomText>
      {editExistingTransfer ? (
        <CustomText semilight medium divider pb1>
          {intervalText(interval)}
        </CustomText>
      ) : (
        <Dropdown
          testID="recurringIntervalDropdown"
          aria-label={strings.INVESTMENT_FLOW.FREQUENCY}
          items={intervalDropdownOptions}
          value={interval}
          onSelectItem={({ value }) => setIntervalValue?.(value)}
        />
      )}
      {hasStartDay(interval) && (
        <StartDayField
          testID="recurringIntervalDatePicker"
          label={strings.INVESTMENT_FLOW.STARTING_ON}
          day={startOnDate}
          earliestInDays={1}
          onChange={setDateValue}
        />
      )}
      {isMissingFromShortMonths(startOnDate) && (
        <CustomText unmask small italic>
          {strings.TRANSFERS.RECURRING_TRANSFER_END_OF_MONTH_CAVEAT}
        </CustomText>
      )}
      {startOnDateError ? <TextInputHint errorHint errorText={startOnDateError} /> : null}
    </Block>
  );
}
