import { formatCents } from '@/app/ui/format/formatCents';
import { AppConstants, formatString, strings } from '@/app/vocabulary';

const { MAXIMUM_DWOLLA_TRANSFER_AMOUNT_CENTS: MAXIMUM_CENTS } = AppConstants;

export const DEFAULT_MINIMUM_DOLLARS = 100;

/** The first of each is where the amount starts. */
export const FIRST_INVESTMENT_PRESETS_CENTS = {
  accredited: [500_000, 1_000_000, 2_500_000, 5_000_000],
  other: [100_000, 250_000, 500_000, 1_000_000],
} as const;

export function firstAmountError(amountCents: number, minimumDollars: number) {
  if (amountCents < minimumDollars * 100) {
    return formatString(strings.TRANSFERS.MINIMUM_FUNDS_TRANSFER_ERROR, minimumDollars);
  }
  if (amountCents > MAXIMUM_CENTS) {
    const maximum = formatCents(MAXIMUM_CENTS);
    return formatString(strings.ERROR.EXCEED_MAXIMUM_DEPOSIT, maximum);
  }
  return undefined;
}
