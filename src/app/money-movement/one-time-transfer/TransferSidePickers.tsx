import { Dropdown } from '@/app/ui/controls/dropdown/Dropdown';
import { currencyFormatter } from '@/app/ui/format/currencyFormatter';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import type { TransferSelection } from '../targets/transferSelections';
import type { useTransferFunds } from './useTransferFunds';

const QUESTIONS = {
  from: strings.TRANSFERS.WHICH_ACCOUNT_TO_TRANSFER_FROM,
  to: strings.TRANSFERS.WHICH_ACCOUNT_TO_TRANSFER_TO,
};

interface TransferSidePickersProps {
  form: ReturnType<typeof useTransferFunds>;
  onSelectSource?: (bankAccountId: string) => void;
  onSelectDestination?: (bankAccountId: string) => void;
}

/** The source and the destination of a transfer. A choice goes to the form, unless a handler takes it. */
export function TransferSidePickers({
  form,
  onSelectSource,
  onSelectDestination,
}: TransferSidePickersProps) {
  return (
    <>
      <SidePicker
        side="from"
        selections={form.fromSelections}
        value={form.fromBankAccountId}
        error={form.fromBankAccountIdError}
        onSelect={onSelectSource ?? form.setFromBankAccountId}
      />
      <SidePicker
        side="to"
        selections={form.toSelections}
        value={form.toBankAccountId}
        error={form.toBankAccountIdError}
        onSelect={onSelectDestination ?? form.setToBankAccountId}
      />
    </>
  );
}

interface SidePickerProps {
  side: 'from' | 'to';
  selections: readonly TransferSelection[];
  value: string;
  /** Any message shows as " Required.". */
  error?: string;
  onSelect: (bankAccountId: string) => void;
}

function SidePicker({ side, selections, value, error, onSelect }: SidePickerProps) {
  const items = selections.map(({ label, value: id, clearedBalanceCents }, index) => ({
    label:
      side === 'from' && clearedBalanceCents !== undefined
        ? `${label} (${currencyFormatter.format(clearedBalanceCents / 100)})`
        : label,
    value: id,
    testID: `${side}Selection${index}`,
  }));

  return (
    <Block mb2>
      <CustomText unmask defaultLineHeight mb1>
        {QUESTIONS[side]}
      </CustomText>
      <Dropdown
        aria-label={QUESTIONS[side]}
        testID={`${side}Dropdown`}
        items={items}
        value={value}
        isError={Boolean(error)}
        onSelectItem={(item) => onSelect(item.value)}
      />
      {error ? (
        <TextInputHint errorHint testID="accountRequired" errorText={strings.TRANSFERS.REQUIRED2} />
      ) : null}
    </Block>
  );
}
