import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { AccountTypeName } from '@/app/vocabulary';

export interface LinkedBank {
  id: string;
  descriptiveName: string;
}

function bankSide({ isInternalTransfer, isWithdraw, fromAccountType }: FundsTransferParams) {
  if (isInternalTransfer) return null;
  if (isWithdraw) return 'destination';
  // The move of a Marlow balance is stored before the form has set its flags.
  return fromAccountType === AccountTypeName.InvestorZaziv ? null : 'source';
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
export function isReadyToConfirm({ amountCents, toBankAccountId }: FundsTransferParams) {
  return Boolean(amountCents && toBankAccountId);
}

/** The allowance limits only money that comes in from the bank. Null means that none is known. */
export function exceedsAllowance(transfer: FundsTransferParams, leftCents: number | null) {
  return (
    bankSide(transfer) === 'source' && leftCents !== null && (transfer.amountCents ?? 0) > leftCents
  );
}
