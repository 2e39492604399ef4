import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { AccountTypeName, TransferActivityType } from '@/app/vocabulary';

const { EditRecurring, CancelRecurring } = TransferActivityType;

export interface LinkedBank {
  id: string;
  descriptiveName: string;
}

/** The side that a newly linked bank can take. No bank is ever linked for a Marlow account. */
function bankSide({ isInternalTransfer, isWithdraw, fromAccountType }: FundsTransferParams) {
  if (isInternalTransfer || fromAccountType === AccountTypeName.InvestorZaziv) return null;
  return isWithdraw ? 'destination' : 'source';
}

/** Whether the transfer, or one that is still to be chosen, needs a bank to be linked. */
export const needsLinkedBank = (transfer: FundsTransferParams | null) =>
  !transfer || bankSide(transfer) !== null;

/** The account whose bank would carry the transfer. An existing schedule keeps its own bank. */
export function bankOwnerId(transfer: FundsTransferParams) {
  const { transferActivityType: kind, fromAccountId, toAccountId } = transfer;
  const side = bankSide(transfer);
  if (!side || kind === EditRecurring || kind === CancelRecurring) return undefined;
  return side === 'source' ? toAccountId : fromAccountId;
}

/** Puts a newly linked bank on the transfer's bank side. A move between accounts has none. */
export function withLinkedBank(
  transfer: FundsTransferParams,
  { id, descriptiveName }: LinkedBank,
): FundsTransferParams {
  switch (bankSide(transfer)) {
    case 'source':
      return { ...transfer, fromBankAccountId: id, fromAccountDescription: descriptiveName };
    case 'destination':
      return { ...transfer, toBankAccountId: id, toAccountDescription: descriptiveName };
    default:
      return transfer;
  }
}

/** The screens that lead up to a form store an amount too. Only a form chooses the destination. */
function isReadyToConfirm({ amountCents, toBankAccountId }: FundsTransferParams) {
  return Boolean(amountCents && toBankAccountId);
}

/** The allowance limits only money that comes in from the bank. Null means that none is known. */
export function exceedsAllowance(transfer: FundsTransferParams, leftCents: number | null) {
  return (
    bankSide(transfer) === 'source' && leftCents !== null && (transfer.amountCents ?? 0) > leftCents
  );
}

/** Whether linking a bank to this account leads on to the transfer's confirmation. */
export function isResumedByLink(transfer: FundsTransferParams, accountId: string | null) {
  return bankOwnerId(transfer) === accountId && isReadyToConfirm(transfer);
}
