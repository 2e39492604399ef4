import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import { Section } from '@/app/ui/cards/Section';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, strings } from '@/app/vocabulary';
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
  const { fundsTransferList: list, loading, failed, error, refetchFundTransferList } = history;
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
      <LoadFailure inset message={error} onRetry={refetchFundTransferList} />
      {transfers.length === 0 && !failed && (
        <CustomText unmask small light italic wideBone loading={loading && !list}>
          {strings.TRANSFERS.NO_TRANSFER_HISTORY}
        </CustomText>
      )}
    </Section>
  );
}
