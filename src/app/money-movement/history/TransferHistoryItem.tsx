import type { FundsTransfer } from '@/app/api/records';
import { formatInstant } from '@/app/ui/format/calendarDay';
import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, strings } from '@/app/vocabulary';
import { transferLabel } from './transferLabel';

const UNNAMED_SIDE = 'Account';

export function TransferHistoryItem({ fundsTransfer }: { fundsTransfer: FundsTransfer }) {
  const { amountCents, createdAt, transactionNumber } = fundsTransfer;
  const label = transferLabel(fundsTransfer);
  const isPending = label.includes('Pending');

  return (
    <Block divider py1 testID="transferHistoryItem">
      <Block row justifyBetween>
        <CustomText bold shrink mr2>
          {label}
        </CustomText>
        <CustomText bold italic={isPending}>
          {formatCents(Math.abs(amountCents ?? NaN))}
        </CustomText>
      </Block>
      <CustomText small light italic={isPending}>
        {formatString(
          strings.TRANSFER_HISTORY.DESCRIPTION,
          formatInstant(createdAt, 'MMM d'),
          fundsTransfer.fromBankAccountDescriptiveName ?? UNNAMED_SIDE,
          fundsTransfer.toBankAccountDescriptiveName ?? UNNAMED_SIDE,
        )}
      </CustomText>
      <CustomText small light right alignEnd>
        {transactionNumber}
      </CustomText>
    </Block>
  );
}
