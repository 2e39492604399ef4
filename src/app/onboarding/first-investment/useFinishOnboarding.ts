import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useAuth } from '@/app/frame/session/useAuth';
import { AffiliateEventName, AnalyticsEvent, Navigation } from '@/app/vocabulary';
import { errorReporter } from '@/platform/error-reporting';

/** What follows the first order. There is none when the user has finished onboarding elsewhere. */
export function useFinishOnboarding() {
  const { sendMonetaryEvent } = useAnalytics();
  const { trackMetric } = useFeatureFlag();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const { resetForm } = useSignUpForm();
  const { setStoredProductInvestment } = useInvestments();
  const { isScreenInFlow } = useFlow();
  const { setSavedDeepLinkNavigation } = useAuth();
  const navigation = useAppNavigation();

  function sendAnalyticsEvents({ amountCents = 0 }: ProductInvestment) {
    if (amountCents === 0) errorReporter.error('FIRST_INVESTMENT_INITIATED amountCents is 0');
    sendMonetaryEvent(AnalyticsEvent.OnboardingFundsTransferConfirmed, amountCents);
    sendMonetaryEvent(AnalyticsEvent.OnboardingComplete, amountCents);
    trackMetric('FundsTransferSuccess');
    void sendAffiliateEvent(AffiliateEventName.FirstInvestmentInitiated, { amountCents });
  }

  function moveOn() {
    resetForm();
    // Whoever a link has brought here lands on the dashboard, under the summary of the order.
    setSavedDeepLinkNavigation(null);
    if (isScreenInFlow) navigation.navigate(Navigation.TransferPushNotificationPrompt);
    else navigation.reset({ name: Navigation.TransferPushNotificationPrompt });
  }

  return (order: ProductInvestment | null) => {
    // The dashboard sums it up. The draft may have been changed since the order went out.
    setStoredProductInvestment(order).catch(errorReporter.error);
    try {
      if (order) sendAnalyticsEvents(order);
    } finally {
      // The order stands, so a failed report must not leave the user on the spent button.
      moveOn();
    }
  };
}
