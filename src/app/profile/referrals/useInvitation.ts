import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useReferral } from '@/app/frame/referrals/useReferral';
import { AffiliateEventName } from '@/app/vocabulary';

/** The referral offer, and the two things that a user can send a friend. */
export function useInvitation() {
  const { campaign, loading, handleShare } = useReferral();
  const { sendAffiliateEvent } = useAffiliateEvent();

  function invite() {
    void handleShare();
    void sendAffiliateEvent(AffiliateEventName.InviteAFriendPressed);
  }

  function remind({ message, rewardCents }: { message: string; rewardCents: number }) {
    void sendAffiliateEvent(AffiliateEventName.ReferralRemindPressed);
    void handleShare(message, rewardCents);
  }

  return { campaign, loading, invite, remind };
}
