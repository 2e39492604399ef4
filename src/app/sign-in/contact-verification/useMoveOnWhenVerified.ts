import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { AnalyticsEvent, Navigation, SnackbarType, strings } from '@/app/vocabulary';

export function useMoveOnWhenVerified(
  isVerified: boolean,
  { byEmail, startsOnboarding }: { byEmail: boolean; startsOnboarding: boolean },
) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { sendEvent } = useAnalytics();
  const { closeModal, enqueueSnackbar, removeSnackbars } = useOverlay();
  const hasMovedOn = useRef(false);

  const moveOn = useEffectEvent(() => {
    // The user may be wondering whether to sign out instead.
    closeModal();
    removeSnackbars();
    if (startsOnboarding) {
      void sendEvent(
        byEmail ? AnalyticsEvent.OnboardingEmailConfirmed : AnalyticsEvent.OnboardingPhoneConfirmed,
      );
      // Left in the stack, this screen would be a dead end for the back key.
      navigation.popTo(Navigation.OnboardingFlow);
    } else {
      const body = byEmail ? strings.SETTINGS.EMAIL_VERIFIED : strings.SETTINGS.SMS_VERIFIED;
      enqueueSnackbar({ body, type: SnackbarType.Success });
      navigation.resetToTabs();
    }
  });

  useEffect(() => {
    if (!isVerified || !isFocused || hasMovedOn.current) return;
    hasMovedOn.current = true;
    moveOn();
  }, [isVerified, isFocused]);
}
