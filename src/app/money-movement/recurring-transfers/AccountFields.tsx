import { strings } from '@/app/vocabulary';
import { AccountPicker } from '../transfer-form/AccountPicker';
import { FixedValue } from '../transfer-form/FixedValue';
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
        choiceTestID="toSelection"
        label={FROM}
        choices={form.fromSelections}
        value={form.fromSelection?.value}
        onSelect={form.setFromBankAccountId}
      />
      <AccountPicker
        testID="toDropdown"
        choiceTestID="toSelection"
        label={strings.TRANSFERS.WHICH_ACCOUNT_TO_TRANSFER_TO}
        choices={form.toSelections}
        value={form.toSelection?.value}
        onSelect={form.setToBankAccountId}
      />
    </>
  );
}
