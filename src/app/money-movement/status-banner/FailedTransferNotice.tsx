import type { FailedFundsTransfer } from '@/app/api/records';
import { Notification } from '@/app/ui/banners/Notification';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { formatCents } from '@/app/ui/format/formatCents';
import { formatString, strings } from '@/app/vocabulary';

const { NOTIFICATION } = strings;

interface FailedTransferNoticeProps {
  transfer: FailedFundsTransfer;
  onDismiss: () => void;
}

export function FailedTransferNotice({ transfer, onDismiss }: FailedTransferNoticeProps) {
  const isDeposit = transfer.direction === 'in';
  const bank = isDeposit ? transfer.fromBankAccount : transfer.toBankAccount;

  return (
    <Notification
      hasLink
      message={formatString(
        NOTIFICATION.FAILED_FUNDS_TRANSFER,
        formatCents(transfer.amountCents),
        isDeposit ? NOTIFICATION.DIRECTION_FROM : NOTIFICATION.DIRECTION_TO,
        bank?.descriptiveName,
        <SupportLink inverseColors defaultLineHeight>
          contact support
        </SupportLink>,
      )}
      actionText={NOTIFICATION.DISMISS}
      onPress={onDismiss}
    />
  );
}
