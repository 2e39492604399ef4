import { AppConstants, strings } from '@/app/vocabulary';

const INCREMENT_CENTS = AppConstants.MINIMUM_INVESTMENT_CENTS;

/** As much of the balance as can be invested. */
export function startAmountCents(balanceCents: number) {
  return Math.max(0, Math.floor(balanceCents / INCREMENT_CENTS) * INCREMENT_CENTS);
}

export function wizardAmountError(amountCents: number, balanceCents: number) {
  if (amountCents % INCREMENT_CENTS !== 0) return strings.INVESTMENT.INCREMENT_ERROR;
  if (amountCents <= 0) return strings.INVESTMENT.ZERO_ERROR;
  return amountCents > balanceCents ? strings.ERROR.LESS_THAN_ERROR : undefined;
}
