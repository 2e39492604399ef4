const UNKNOWN_AMOUNT = '...';

interface Offer {
  referredRewardAmount: string;
  rewardThresholdAmount: string;
}

/** What a friend earns and must invest for it, with an ellipsis for an amount that is not known. */
export const offerAmounts = (campaign: Offer | null | undefined) => ({
  reward: campaign?.referredRewardAmount || UNKNOWN_AMOUNT,
  threshold: campaign?.rewardThresholdAmount || UNKNOWN_AMOUNT,
});
