import type { PendingReferral, RedeemedReward } from '@/app/api/records';

/** Newest first. A pending referral stays ahead of a reward whose referral is just as old. */
export function createSortedRewardArray(
  pendingReferrals: readonly PendingReferral[] | null | undefined,
  redeemedRewards: readonly RedeemedReward[] | null | undefined,
) {
  return [...(pendingReferrals ?? []), ...(redeemedRewards ?? [])].sort((first, second) => {
    const [firstMade, secondMade] = [first.createdAt ?? '', second.createdAt ?? ''];
    return Number(secondMade > firstMade) - Number(secondMade < firstMade);
  });
}
