import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useAuth } from '@/app/frame/session/useAuth';
import { useOpenLink } from '@/app/ui/text/useOpenLink';
import { AnalyticsEvent, AppConstants, DarkFlag, Navigation } from '@/app/vocabulary';
import { links } from '@/platform/links';
import { settings } from '@/platform/settings';
import { supportChat } from '@/platform/support-chat';
import { trackingPermission } from '@/platform/tracking-permission';

function askToTrack() {
  if (settings.ENV === 'test') return;
  trackingPermission
    .request()
    .catch((failure: unknown) => console.warn('Unable to ask for tracking permission', failure));
}

export function useLandingActions() {
  const navigation = useAppNavigation();
  const { setLoginCredentials } = useAuth();
  const { getBooleanFeatureFlag, getStringFeatureFlag } = useFeatureFlag();
  const { sendEvent } = useAnalytics();
  const { parseAndLogError } = useParseError(Navigation.Landing);
  const openLink = useOpenLink();

  function openWaitlist(address: string) {
    links.open(address).catch((failure: unknown) => {
      navigation.navigate(Navigation.Error, { message: parseAndLogError(failure) });
    });
  }

  function signUp() {
    const waitlistAddress = getStringFeatureFlag(DarkFlag.TurnOnInvestorRegistrationWaitlist);
    if (waitlistAddress) return openWaitlist(waitlistAddress);

    askToTrack();
    const aq3 = JSON.stringify(getBooleanFeatureFlag(DarkFlag.IsAQ3DefaultAccountType));
    void sendEvent(AnalyticsEvent.LandingClickHere, { params: { aq3 } });
    void sendEvent(AnalyticsEvent.OnboardingRegistrationFunnelEntered);
    setLoginCredentials(null);
    navigation.navigate(Navigation.SignUpFlow);
  }

  function logIn() {
    askToTrack();
    void sendEvent(AnalyticsEvent.LandingLogin);
    navigation.navigate(Navigation.LogIn);
  }

  async function askQuestion() {
    await supportChat
      .presentMessageComposer()
      .catch(() => openLink(AppConstants.AQ_SUPPORT_FAQ_URL));
    void sendEvent(AnalyticsEvent.LandingHelpCenter);
  }

  return { signUp, logIn, askQuestion };
}
