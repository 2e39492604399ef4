import type { Transaction as TransactionRecord } from '@/app/api/records';
import { Block } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { TransactionColumns } from './TransactionColumns';
import { transactionText } from './transactionText';

/** A line of the full list: pending ones in italics, money out in its own colour. */
export function Transaction({ item }: { item: TransactionRecord }) {
  const { colors } = useTheme();
  const { isDebit, ...cells } = transactionText(item);

  return (
    <Block divider role="listitem">
      <TransactionColumns
        {...cells}
        italicDescription={!item.isPosted}
        amountColor={isDebit ? colors.debitTransaction : undefined}
      />
    </Block>
  );
}
