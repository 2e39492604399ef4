import { useState } from 'react';
import { CurrentReferralCampaignDocument } from '@/app/api/generated/operations';
import type { ReferralCampaign } from '@/app/api/records';
import { wholeDollars } from '@/app/ui/format/wholeDollars';
import { useApiQuery } from '../requests/useApiQuery';

function describeCampaign(campaign: ReferralCampaign) {
  return {
    type: campaign.systemName,
    referredRewardAmount: wholeDollars(campaign.referredRewardAmountCents),
    referrerRewardAmount: wholeDollars(campaign.referrerRewardAmountCents),
    rewardThresholdAmount: wholeDollars(campaign.rewardThresholdAmountCents),
    registrationWindowHours: campaign.registrationWindowHours,
  };
}

/** The rewards on offer, as texts such as "$25". Null while there is no campaign. */
export function useCurrentReferralCampaign() {
  const [campaign, setCampaign] = useState<ReturnType<typeof describeCampaign> | null>(null);
  const { loading, refetch } = useApiQuery(CurrentReferralCampaignDocument, {
    reloadsAlone: true,
    onData({ currentReferralCampaign }) {
      if (currentReferralCampaign) setCampaign(describeCampaign(currentReferralCampaign));
    },
  });

  return { campaign, loading, refetch };
}
