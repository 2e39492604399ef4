import { type PropsWithChildren, useState } from 'react';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { AnalyticsEvent, type Navigation } from '@/app/vocabulary';
import { push } from '@/platform/push';
import { settings } from '@/platform/settings';
import { useAnalytics } from '../analytics/useAnalytics';
import { useUserPreferences } from '../preferences/useUserPreferences';
import { mayBeIgnored } from '../requests/mayBeIgnored';
import { useAuth } from '../session/useAuth';
import { type NotificationPromptMedium, promptEventParams } from './NotificationPromptMedium';
import { useAutomaticPermissionRequest } from './useAutomaticPermissionRequest';
import { OneSignalContext } from './useOneSignal';
import { usePermissionState } from './usePermissionState';
import { usePromptForm } from './usePromptForm';
import { usePushConfiguration } from './usePushConfiguration';
import { useSubscriptionSync } from './useSubscriptionSync';

export function OneSignalProvider({ children }: PropsWithChildren) {
  const { isAssumingIdentity } = useAuth();
  const { userPreferencesLoaded, doNotSoftPromptPushNotificationsAgain } = useUserPreferences();
  const { sendEvent } = useAnalytics();
  const [canPromptReview, setCanPromptReview] = useState(true);
  const [permission, changePermission] = usePermissionState(isAssumingIdentity);
  const pushConfiguration = usePushConfiguration();
  const subscription = useSubscriptionSync(pushConfiguration, isAssumingIdentity, changePermission);

  const promptingDisabled = settings.ENV === 'test' || isAssumingIdentity;
  const showSoftPrompt =
    !promptingDisabled &&
    permission.softPromptAllowed &&
    !permission.permissionDenied &&
    // Accepting turns every category on, which must not replace choices that failed to load.
    subscription.isAnswered &&
    !subscription.isSubscribed &&
    !doNotSoftPromptPushNotificationsAgain;

  const [notificationPromptState, setNotificationPromptState] = usePromptForm(
    subscription.isAnswered && userPreferencesLoaded && permission.permissionChecked,
    showSoftPrompt,
  );
  const callOffAutomaticRequest = useAutomaticPermissionRequest(
    !promptingDisabled && subscription.isSubscribed,
    permission,
    changePermission,
  );

  async function acceptSoftPrompt(screen: Navigation, medium: NotificationPromptMedium) {
    const params = promptEventParams(screen, medium);
    void sendEvent(AnalyticsEvent.PushNotificationPromptAccepted, { params });
    if (!subscription.isSubscribed) subscription.enableAllPushNotificationSubscriptions();
    callOffAutomaticRequest();
    if (await push.isOptedIn()) return;

    const granted = await push.requestPermission({ fallBackToSettings: false });
    changePermission({
      permissionRequested: true,
      hasNotificationPermission: granted,
      permissionDenied: !granted,
    });
    if (!granted) {
      void sendEvent(AnalyticsEvent.PushNotificationDeviceDeclined, { params });
      throw new Error('The notification permission was refused');
    }
    void sendEvent(AnalyticsEvent.PushNotificationDeviceAccepted, { params });
  }

  const softPromptOnPress = useStableCallback(
    (screen: Navigation, medium: NotificationPromptMedium) =>
      mayBeIgnored(acceptSoftPrompt(screen, medium)),
  );

  const value = {
    pushConfiguration,
    notificationPromptState,
    setNotificationPromptState,
    showSoftPrompt,
    softPromptOnPress,
    hasNotificationPermission: permission.hasNotificationPermission,
    canPromptReview,
    setCanPromptReview,
  };
  return <OneSignalContext value={value}>{children}</OneSignalContext>;
}
