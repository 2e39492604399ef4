import { useEffect, useEffectEvent } from 'react';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useAq3Params } from '@/app/frame/analytics/useAq3Params';
import { AnalyticsEvent } from '@/app/vocabulary';

/** The two ends of the funnel count once for each start of the app, whoever is signed in. */
const ONCE_PER_LAUNCH: AnalyticsEvent[] = [AnalyticsEvent.KYCStarted, AnalyticsEvent.KYCCompleted];
const sentEvents = new Set<AnalyticsEvent>();

/** Sends the event when the screen opens, or when `isDue` turns true. */
export function useKycEvent(name: AnalyticsEvent, isDue = true) {
  const { sendEvent } = useAnalytics();
  const params = useAq3Params();

  const send = useEffectEvent(() => {
    if (ONCE_PER_LAUNCH.includes(name) && sentEvents.has(name)) return;
    sentEvents.add(name);
    void sendEvent(name, { params });
  });

  useEffect(() => {
    if (isDue) send();
  }, [isDue]);
}
