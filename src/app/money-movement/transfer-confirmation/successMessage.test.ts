import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { successMessage } from './successMessage';

const move = { isInternalTransfer: true, isWithdraw: true };

test.each<[FundsTransferParams, string]>([
  [{ ...move, toAccountType: 'INVESTOR_AUTO' }, 'should post within a few minutes'],
  [{ ...move, toAccountType: 'INVESTOR' }, 'will arrive within a few minutes'],
  [{ ...move, toAccountType: 'INVESTOR_IRA' }, 'will arrive within a few minutes'],
  [{ isWithdraw: true, toAccountType: 'INVESTOR' }, 'will arrive in your bank account'],
  [{ toAccountType: 'INVESTOR' }, 'within 3-5 business days'],
  [{ transferActivityType: 'ScheduleRecurringTransfer' }, 'scheduled successfully'],
  [{ transferActivityType: 'editRecurring' }, 'updated successfully'],
])('%j: "%s"', (transfer, words) => {
  expect(successMessage(transfer)).toContain(words);
});
