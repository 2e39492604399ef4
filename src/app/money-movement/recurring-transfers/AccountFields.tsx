import { Dropdown } from '@/app/ui/controls/dropdown/Dropdown';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import { FixedValue } from './FixedValue';
import type { ScheduleSide } from './scheduleSides';
import type { RecurringForm } from './useRecurringFundsTransfer';

const FROM = 'From account:';

export function AccountFields({ form, isEditing }: { form: RecurringForm; isEditing: boolean }) {
  if (isEditing) {
    return (
      <>
        <FixedValue label={FROM} value={form.fromSelection?.label} />
        <FixedValue label="To account: " value={form.toSelection?.label} />
      </>
    );
  }

  return (
    <>
      <AccountPicker
        testID="fromDropdown"
        label={FROM}
        choices={form.fromSelections}
        chosen={form.fromSelection}
        onSelect={form.setFromBankAccountId}
      />
      <AccountPicker
        testID="toDropdown"
        label={strings.TRANSFERS.WHICH_ACCOUNT_TO_TRANSFER_TO}
        choices={form.toSelections}
        chosen={form.toSelection}
        onSelect={form.setToBankAccountId}
      />
    </>
  );
}

interface AccountPickerProps {
  label: string;
  choices: readonly ScheduleSide[];
  chosen: ScheduleSide | undefined;
  onSelect: (bankAccountId: string) => void;
  testID: string;
}

function AccountPicker({ label, choices, chosen, onSelect, testID }: AccountPickerProps) {
  return (
    <Block mb2>
      <CustomText unmask>{label}</CustomText>
      <Dropdown
        testID={testID}
        aria-label={label}
        items={choices.map((choice, index) => ({ ...choice, testID: `toSelection${index}` }))}
        value={chosen?.value}
        onSelectItem={({ value }) => onSelect(value)}
      />
    </Block>
  );
}
