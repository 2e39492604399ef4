import type { Transaction } from '@/app/api/records';
import { transactionText } from './transactionText';

const noonOn = (day: number) => new Date(2025, 2, day, 12).toISOString();

const POSTED: Transaction = {
  __typename: 'Credit',
  id: '1',
  typeName: 'deposit',
  isPosted: true,
  createdAt: noonOn(3),
  postedAt: noonOn(7),
  shortDescription: 'Deposit',
  statementText: 'Deposit',
  transactionAmountCents: 123_456,
};

test.each([
  [{}, 'Mar 07, 2025', '$1,234.56'],
  [{ postedAt: null, transactionAmountCents: -1999 }, 'Mar 03, 2025', '$19.99'],
  [{ __typename: 'Debit' }, 'Mar 07, 2025', '($1,234.56)'],
  [{ __typename: 'Debit', transactionAmountCents: -1999 }, 'Mar 07, 2025', '($19.99)'],
  [{ __typename: 'Debit', transactionAmountCents: 0 }, 'Mar 07, 2025', '($0.00)'],
  [{ postedAt: null, createdAt: null, transactionAmountCents: null }, '', ''],
] as const)('%j reads "%s" and "%s"', (changes, date, amount) => {
  expect(transactionText({ ...POSTED, ...changes })).toMatchObject({ date, amount });
});
