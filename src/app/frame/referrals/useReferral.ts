import { AnalyticsEvent, formatString, Navigation, strings } from '@/app/vocabulary';
import { shareSheet } from '@/platform/share';
import { useAnalytics } from '../analytics/useAnalytics';
import { useParseError } from '../errors/useParseError';
import { useAppNavigation } from '../navigation/useAppNavigation';
import { useCurrentReferralCampaign } from './useCurrentReferralCampaign';
import { useReferralSummary } from './useReferralSummary';

/** The user's referral offer, and the way to share it. */
export function useReferral() {
  const navigation = useAppNavigation();
  const { sendEvent } = useAnalytics();
  const { parseAndLogError } = useParseError(Navigation.ReferAFriend);
  const {
    campaign,
    loading: isCampaignLoading,
    refetch: refetchCampaign,
  } = useCurrentReferralCampaign();
  const {
    referralSummary,
    loading: isSummaryLoading,
    refetch: refetchSummary,
  } = useReferralSummary();
  const referralCode = referralSummary?.key?.toUpperCase() ?? null;
  const url = referralSummary?.referralLink ?? undefined;

  async function share(text: string) {
    void sendEvent(AnalyticsEvent.ShareSheetOpen);
    const { shared, activityType } = await shareSheet.open({
      title: text,
      message: text,
      subject: text,
      url,
    });
    if (!shared) return;
    void sendEvent(
      AnalyticsEvent.ShareSheetSuccess,
      activityType ? { params: { activityType } } : undefined,
    );
  }

  /** Never fails. Without the code or the amount it opens the error screen and loads them again. */
  async function handleShare(customMessage?: string, givenAmount?: string | number | null) {
    const amount = givenAmount ?? campaign?.referredRewardAmount;
    if (!amount || !referralCode) {
      if (!amount) void refetchCampaign();
      if (!referralCode) void refetchSummary();
      navigation.navigate(Navigation.Error, { message: strings.REFER_A_FRIEND.LOADING_ERROR });
      return;
    }

    const invitation = formatString(
      strings.REFER_A_FRIEND.SHARE_SHEET_COPY,
      amount,
      url,
      referralCode,
    );
    await share(customMessage || invitation).catch((error: unknown) => {
      parseAndLogError(error);
      void sendEvent(AnalyticsEvent.ShareSheetFail);
    });
  }

  return {
    campaign,
    referralCode,
    /** Until then, sharing would fail. */
    loading: isCampaignLoading || isSummaryLoading,
    handleShare,
  };
}
