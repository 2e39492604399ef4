import { strings } from '@/app/vocabulary';
import { TransactionColumns } from './TransactionColumns';

const { DATE, DESCRIPTION, AMOUNT } = strings.AQ3_DASHBOARD;

export function ColumnTitles({ ruleColor }: { ruleColor: string }) {
  return (
    <TransactionColumns
      date={DATE}
      description={DESCRIPTION}
      amount={AMOUNT}
      style={{ borderBottomWidth: 2, borderBottomColor: ruleColor }}
    />
  );
}
