import { KycState } from '@/app/vocabulary';

interface Allowance {
  kycState: KycState | null | undefined;
  weeklyTransferInLeftCents: number | null | undefined;
}

/** Whether a deposit of this size needs the user's identity verified first. */
export function exceedsWeeklyAllowance(
  amountCents: number,
  { kycState, weeklyTransferInLeftCents }: Allowance,
) {
  return (
    kycState !== KycState.ActiveHasCompletedKyc &&
    amountCents > (weeklyTransferInLeftCents ?? Infinity)
  );
}
