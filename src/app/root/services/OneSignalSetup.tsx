import { useEffect, useRef } from 'react';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useAuth } from '@/app/frame/session/useAuth';
import { AnalyticsEvent, type Host } from '@/app/vocabulary';
import { push } from '@/platform/push';
import { settings } from '@/platform/settings';

/** Starts the push service, and tells analytics whether notifications are permitted. */
export function OneSignalSetup({ host }: { host: Host | null }) {
  const { sendEvent } = useAnalytics();
  const { isAssumingIdentity } = useAuth();
  const lastPermission = useRef<boolean>(undefined);

  useEffect(() => {
    const usesTestApp = settings.ENV === 'adhoc' || settings.ENV === 'local';
    const appId = usesTestApp ? settings.ONE_SIGNAL_TEST_APP_ID : settings.ONE_SIGNAL_APP_ID;
    if (appId) push.start(appId);
  }, [host]);

  useEffect(() => {
    if (isAssumingIdentity) return;

    function notePermission(isPermitted: boolean) {
      if (isPermitted === lastPermission.current) return;
      lastPermission.current = isPermitted;
      void sendEvent(
        isPermitted
          ? AnalyticsEvent.PushNotificationsEnabled
          : AnalyticsEvent.PushNotificationsDisabled,
      );
    }

    push
      .hasPermission()
      .then(notePermission, (failure: unknown) =>
        console.warn('Unable to read the push permission', failure),
      );
  }, [isAssumingIdentity, sendEvent]);

  return null;
}
