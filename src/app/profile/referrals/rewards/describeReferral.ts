import type { PendingReferral } from '@/app/api/records';
import { wholeDollars } from '@/app/ui/format/wholeDollars';
import { formatString, strings } from '@/app/vocabulary';
import { settings } from '@/platform/settings';

const { REFER_A_FRIEND, REFERRAL_REWARDS } = strings;

const DEFAULT_MATURATION_DAYS = 30;

export interface Reminder {
  message: string;
  /** 0 when it is unknown, which keeps the reminder from being sent. */
  rewardCents: number;
}

/** Investing takes a friend halfway. The other half fills as the investment matures. */
function investedProgress(daysLeft: number, maturationDays: number) {
  if (maturationDays <= 0) return 100;
  return Math.max(0, 100 - (daysLeft / maturationDays) * 50);
}

function reminderFor({ referralCampaign, referrerRewardAmount }: PendingReferral): Reminder | null {
  const thresholdCents = referralCampaign?.investmentThresholdAmountCents ?? null;
  if (thresholdCents === null) return null;

  const rewardCents = referralCampaign?.referredRewardAmountCents ?? 0;
  const whoEarns = rewardCents === referrerRewardAmount ? "We'll both earn" : "You'll earn";
  const message = formatString(
    REFER_A_FRIEND.REFERRAL_REMINDER,
    wholeDollars(thresholdCents),
    `${whoEarns} a ${wholeDollars(rewardCents)}`,
    `${settings.WEB_APP_URL}/settings/funds-transfer`,
  );
  return { message, rewardCents };
}

/** How far a friend has come, and the reminder for one who has yet to invest. */
export function describeReferral(referral: PendingReferral) {
  const { referralCampaign, daysUntilReward, hasReferredUserCompletedInvestments } = referral;
  if (!hasReferredUserCompletedInvestments) {
    const status = REFERRAL_REWARDS.REMINDER_PROMPT;
    return { step: 0, progressPercent: 0, status, reminder: reminderFor(referral) };
  }

  const days = daysUntilReward === null ? 0 : Math.max(daysUntilReward, 1);
  const maturationDays = referralCampaign?.investmentMaturationThreshold ?? DEFAULT_MATURATION_DAYS;
  const reward = wholeDollars(referralCampaign?.referredRewardAmountCents);
  const status =
    days > 0 && reward
      ? formatString(REFERRAL_REWARDS.UPCOMING_REWARDS, reward, days, days > 1 ? 's' : '')
      : REFERRAL_REWARDS.REMINDER_PROMPT;

  return {
    step: 1,
    progressPercent: investedProgress(days, maturationDays),
    status,
    reminder: null,
  };
}
