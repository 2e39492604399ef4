import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Section } from '@/app/ui/cards/Section';
import { Navigation, strings } from '@/app/vocabulary';
import { SectionNote } from './SectionNote';
import { TransferHistoryItem } from './TransferHistoryItem';
import type { useFundsTransferList } from './useFundsTransferList';

interface RecentTransfersProps {
  label: string;
  history: ReturnType<typeof useFundsTransferList>;
  divider?: boolean;
}

/** The section with the latest transfers, whose title leads to the whole history. */
export function RecentTransfers({ label, history, divider }: RecentTransfersProps) {
  const navigation = useAppNavigation();
  const { fundsTransferList: list, loading, failed } = history;
  const transfers = list?.fundsTransfers ?? [];
  const openHistory = () => navigation.navigate(Navigation.TransferHistory);

  return (
    <Section
      label={label}
      divider={divider}
      onPress={transfers.length > 0 ? openHistory : undefined}
    >
      {transfers.map((transfer, index) => (
        <TransferHistoryItem key={transfer.transactionNumber ?? index} fundsTransfer={transfer} />
      ))}
      {transfers.length === 0 && (
        <SectionNote loading={loading && !list}>
          {failed ? strings.RESULTS.ERROR_MESSAGE : strings.TRANSFERS.NO_TRANSFER_HISTORY}
        </SectionNote>
      )}
    </Section>
  );
}
