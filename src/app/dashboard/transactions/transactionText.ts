import type { Transaction } from '@/app/api/records';
import { formatInstant } from '@/app/ui/format/calendarDay';
import { formatCents } from '@/app/ui/format/formatCents';

const TransactionTypeName = { DEBIT: 'Debit', CREDIT: 'Credit' } as const;

/** The kind alone tells money out from money in, whatever the amount's sign. */
function formatTransactionAmount(cents: number, isDebit: boolean) {
  const amount = formatCents(Math.abs(cents));
  return isDebit ? `(${amount})` : amount;
}

/** The cells of a transaction's row. What is unknown stays empty. */
export function transactionText(transaction: Transaction) {
  const { postedAt, createdAt, shortDescription, transactionAmountCents: cents } = transaction;
  const isDebit = transaction.__typename === TransactionTypeName.DEBIT;

  return {
    date: formatInstant(postedAt || createdAt, 'MMM dd, yyyy') ?? '',
    description: shortDescription ?? '',
    amount: cents === null ? '' : formatTransactionAmount(cents, isDebit),
    isDebit,
  };
}
