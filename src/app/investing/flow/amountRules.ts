import { formatCents } from '@/app/ui/format/formatCents';
import { AppConstants, formatString, strings } from '@/app/vocabulary';

const MAXIMUM_CENTS = AppConstants.MAXIMUM_DWOLLA_TRANSFER_AMOUNT_CENTS;
const MINIMUM_EDITED_CENTS = AppConstants.MINIMUM_RECURRING_TRANSFER_CENTS;

/** On the number pad, before a source has been chosen. */
export function padAmountError(cents: number) {
  if (cents < 1) return 'Please enter how much money you want to invest';
  return cents > MAXIMUM_CENTS ? 'Amount exceeds maximum transfer limit' : undefined;
}

/** `balanceCents` is given when one of the investor's own accounts pays. */
export function fundedAmountError(cents: number, balanceCents: number | undefined) {
  if (cents < 1) return strings.INVESTMENT_FLOW.ENTER_AMOUNT_ERROR;

  const limitCents = balanceCents ?? MAXIMUM_CENTS;
  const limit = balanceCents === undefined ? 'maximum transfer limit' : 'account balance';
  return cents > limitCents ? `Amount exceeds ${limit} of ${formatCents(limitCents)} ` : undefined;
}

/** A schedule can be created from one cent, but changed only to ten dollars or more. */
export function editedAmountError(cents: number | undefined) {
  if (cents === undefined) return strings.RECURRING_TRANSFERS.VALIDATION_REQUIRED;
  if (cents < MINIMUM_EDITED_CENTS) return strings.INVESTMENT_FLOW.RECURRING_MINIMUM_ERROR;
  return cents > MAXIMUM_CENTS
    ? formatString(strings.ERROR.EXCEED_MAXIMUM_DEPOSIT, formatCents(MAXIMUM_CENTS))
    : undefined;
}
