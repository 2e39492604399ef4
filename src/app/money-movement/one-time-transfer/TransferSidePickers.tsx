import { formatCents } from '@/app/ui/format/formatCents';
import { strings } from '@/app/vocabulary';
import type { TransferSelection } from '../targets/transferSelections';
import { AccountPicker } from '../transfer-form/AccountPicker';
import type { OneTimeForm } from './useTransferFunds';

interface TransferSidePickersProps {
  form: OneTimeForm;
  onSelectSource?: (bankAccountId: string) => void;
  onSelectDestination?: (bankAccountId: string) => void;
}

function withAvailableAmount({ label, value, clearedBalanceCents }: TransferSelection) {
  if (clearedBalanceCents === undefined) return { label, value };
  return { label: `${label} (${formatCents(clearedBalanceCents)})`, value };
}

/** The source and the destination of a transfer. A choice goes to the form, unless a handler takes it. */
export function TransferSidePickers({
  form,
  onSelectSource,
  onSelectDestination,
}: TransferSidePickersProps) {
  return (
    <>
      <AccountPicker
        testID="fromDropdown"
        choiceTestID="fromSelection"
        label={strings.TRANSFERS.WHICH_ACCOUNT_TO_TRANSFER_FROM}
        choices={form.fromSelections.map(withAvailableAmount)}
        value={form.fromBankAccountId}
        isMissing={Boolean(form.fromBankAccountIdError)}
        onSelect={onSelectSource ?? form.setFromBankAccountId}
      />
      <AccountPicker
        testID="toDropdown"
        choiceTestID="toSelection"
        label={strings.TRANSFERS.WHICH_ACCOUNT_TO_TRANSFER_TO}
        choices={form.toSelections}
        value={form.toBankAccountId}
        isMissing={Boolean(form.toBankAccountIdError)}
        onSelect={onSelectDestination ?? form.setToBankAccountId}
      />
    </>
  );
}
