import { formatCents } from '@/app/ui/format/formatCents';
import { AppConstants, formatString, strings } from '@/app/vocabulary';
import type { TransferSelection } from '../targets/transferSelections';

type Side = Pick<TransferSelection, 'isBankAccount' | 'clearedBalanceCents'> | undefined;

const { ERROR } = strings;
const LARGEST_BANK_TRANSFER_CENTS = AppConstants.MAXIMUM_DWOLLA_TRANSFER_AMOUNT_CENTS;

function maximumCents(from: Side, to: Side) {
  if (from?.isBankAccount) return LARGEST_BANK_TRANSFER_CENTS;
  const limit = to?.clearedBalanceCents ?? 0;
  return to?.isBankAccount ? Math.min(limit, LARGEST_BANK_TRANSFER_CENTS) : limit;
}

function withMaximum(text: string, from: Side, to: Side) {
  return formatString(text, formatCents(maximumCents(from, to)));
}

/** Why this amount cannot be moved between these sides, if it cannot. */
export function amountError(amountCents: number, from: Side, to: Side) {
  if (!(amountCents > 0)) return ERROR.REQUIRED;
  // Until a destination is chosen, no limit is named.
  if (!to || amountCents <= maximumCents(from, to)) return undefined;

  const text = from?.isBankAccount ? ERROR.EXCEED_MAXIMUM_DEPOSIT : ERROR.EXCEED_AVAILABLE_WITHDRAW;
  return withMaximum(text, from, to);
}

/** How much may leave an account. A deposit has no such text, nor has an unknown source. */
export function availabilityText(from: Side, to: Side) {
  if (!from || from.isBankAccount) return null;

  const text = to?.isBankAccount
    ? ERROR.EXCEED_AVAILABLE_WITHDRAW
    : ERROR.INTERNAL_AVAILABLE_TRANSFER;
  return withMaximum(text, from, to);
}
