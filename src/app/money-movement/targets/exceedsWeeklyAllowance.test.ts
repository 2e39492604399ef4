import { KycState } from '@/app/vocabulary';
import { exceedsWeeklyAllowance } from './exceedsWeeklyAllowance';

test.each([
  [50_000, KycState.ActiveHasNotCompletedKyc, 50_000, false],
  [50_001, KycState.ActiveHasNotCompletedKyc, 50_000, true],
  [1, KycState.ActiveHasNotCompletedKyc, 0, true],
  [50_001, KycState.ActiveHasNotCompletedKyc, null, false],
  [50_001, KycState.ActiveHasCompletedKyc, 50_000, false],
])(
  '%d cents in state %s with %p left: %p',
  (cents, kycState, weeklyTransferInLeftCents, exceeds) => {
    expect(exceedsWeeklyAllowance(cents, { kycState, weeklyTransferInLeftCents })).toBe(exceeds);
  },
);
