import { Dropdown } from '@/app/ui/controls/dropdown/Dropdown';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import type { TransferSelection } from '../targets/transferSelections';

interface AccountPickerProps {
  label: string;
  choices: readonly Pick<TransferSelection, 'label' | 'value'>[];
  value: string | undefined;
  isMissing?: boolean;
  onSelect: (bankAccountId: string) => void;
  testID: string;
  /** Each choice's test id is this, followed by its position. */
  choiceTestID: string;
}

/** Chooses one side of a transfer. */
export function AccountPicker({
  label,
  choices,
  value,
  isMissing = false,
  onSelect,
  testID,
  choiceTestID,
}: AccountPickerProps) {
  return (
    <Block mb2>
      <CustomText unmask>{label}</CustomText>
      <Dropdown
        testID={testID}
        aria-label={label}
        items={choices.map((choice, index) => ({ ...choice, testID: `${choiceTestID}${index}` }))}
        value={value}
        // A label may end in a balance, which must not be cut short.
        labelLines={2}
        isError={isMissing}
        onSelectItem={(choice) => onSelect(choice.value)}
      />
      {isMissing && (
        <TextInputHint
          unmask
          errorHint
          testID="accountRequired"
          errorText={strings.TRANSFERS.REQUIRED2}
        />
      )}
    </Block>
  );
}
