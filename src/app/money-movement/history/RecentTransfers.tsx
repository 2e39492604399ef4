import type { FundsTransferList } from '@/app/api/records';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Section } from '@/app/ui/cards/Section';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, strings } from '@/app/vocabulary';
import { TransferHistoryItem } from './TransferHistoryItem';

interface RecentTransfersProps {
  label: string;
  list: FundsTransferList | undefined;
  loading: boolean;
  divider?: boolean;
}

/** The section with the latest transfers, whose title leads to the whole history. */
export function RecentTransfers({ label, list, loading, divider }: RecentTransfersProps) {
  const navigation = useAppNavigation();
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
        <CustomText unmask small light italic wideBone loading={loading && !list}>
          {strings.TRANSFERS.NO_TRANSFER_HISTORY}
        </CustomText>
      )}
    </Section>
  );
}
