import type { FundsTransfer } from '@/app/api/records';
import { FundsTransferState } from '@/app/vocabulary';

/** Names every state, so that the compiler asks about a new one. */
const PREFIXES: Record<FundsTransferState, string> = {
  [FundsTransferState.Approved]: '',
  [FundsTransferState.Posted]: '',
  [FundsTransferState.Verified]: '',
  [FundsTransferState.PendingBankAccountActivation]: 'Pending ',
  [FundsTransferState.PendingCredit]: 'Pending ',
  [FundsTransferState.PendingCustomerCredit]: 'Pending ',
  [FundsTransferState.PendingDebit]: 'Pending ',
  [FundsTransferState.PendingFboCredit]: 'Pending ',
  [FundsTransferState.PendingFboDebit]: 'Pending ',
  [FundsTransferState.PendingAqiaCredit]: 'Pending ',
  [FundsTransferState.PendingReview]: 'Pending ',
  [FundsTransferState.PendingVerification]: 'Pending ',
  [FundsTransferState.Cancelled]: 'Cancelled ',
  [FundsTransferState.Rejected]: 'Rejected ',
  [FundsTransferState.Failed]: 'Failed ',
};

/** "Pending Deposit": the backend's name for the kind of transfer, after a word on its state. */
export function transferLabel({
  state,
  transferType,
}: Pick<FundsTransfer, 'state' | 'transferType'>) {
  const prefix = state && PREFIXES[state];
  return `${prefix ?? ''}${transferType ?? ''}`;
}
