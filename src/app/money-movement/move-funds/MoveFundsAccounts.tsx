import { useEasedLayout } from '@/app/ui/layout/useEasedLayout';
import { TransferSidePickers } from '../one-time-transfer/TransferSidePickers';
import { FixedValue } from '../transfer-form/FixedValue';
import type { MoveFundsForm } from './useMoveFundsForm';

export function MoveFundsAccounts({ form }: { form: MoveFundsForm }) {
  const { schedule, transfer } = form;
  useEasedLayout(transfer.toSelections.map(({ value }) => value));

  if (schedule) {
    return (
      <>
        <FixedValue label="From account: " value={schedule.source?.descriptiveName} />
        <FixedValue label="To account: " value={schedule.destination?.descriptiveName} />
      </>
    );
  }

  return <TransferSidePickers form={transfer} onSelectSource={form.chooseSource} />;
}
