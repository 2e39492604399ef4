import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { areInterruptionsHeld, useInterruption } from '@/app/frame/navigation/interruptions';
import { currentRouteName, navigationRef } from '@/app/frame/navigation/navigationRef';
import { rootNavigation } from '@/app/frame/navigation/rootNavigation';
import { useAuth } from '@/app/frame/session/useAuth';
import { AnalyticsEvent, Navigation } from '@/app/vocabulary';
import { links } from '@/platform/links';
import { push } from '@/platform/push';
import { deepLinkTarget, type DeepLinkTarget } from './deepLinkTarget';
import { resolveNavigation } from './resolveNavigation';

const READY_RETRY_MS = 1000;

type Timer = ReturnType<typeof setTimeout>;

/** Follows the link that launched the app, later links and push taps. Mounted once, at the root. */
export function useDeepLinks() {
  const receiveLink = useReceiveLink({ opensLogIn: true });
  const onLink = useEffectEvent(receiveLink);
  const { savedDeepLinkNavigation, setSavedDeepLinkNavigation } = useAuth();

  useInterruption(savedDeepLinkNavigation, (target) => {
    setSavedDeepLinkNavigation(null);
    resolveNavigation(target, rootNavigation);
  });

  useEffect(() => {
    let event: AnalyticsEvent = AnalyticsEvent.SessionTriggeredFromDeepLink;

    links.initialLink().then(
      (url) => {
        if (url) onLink(url, event);
      },
      (failure: unknown) => console.warn('Could not read the launch link', failure),
    );
    const stopLinks = links.onLink((url) => onLink(url, event));
    const stopTaps = push.onTap((url) => {
      // From the first tap on, the session counts as started by a push.
      event = AnalyticsEvent.SessionTriggeredFromPushNotification;
      onLink(url, event);
    });

    return () => {
      stopLinks();
      stopTaps();
      push.clearNotifications();
    };
  }, []);
}

/** For the staff's link tester: `setUrl` treats a typed link as received, without opening log-in. */
export function useDeepLinkTester() {
  const receiveLink = useReceiveLink({ opensLogIn: false });
  return { setUrl: (url: string) => receiveLink(url, AnalyticsEvent.SessionTriggeredFromDeepLink) };
}

function whenReady(retry: RefObject<Timer | undefined>, act: () => void) {
  if (navigationRef.isReady()) return act();
  retry.current = setTimeout(() => {
    console.log('set deep link');
    whenReady(retry, act);
  }, READY_RETRY_MS);
}

function useReceiveLink({ opensLogIn }: { opensLogIn: boolean }) {
  const { setSavedDeepLinkNavigation } = useAuth();
  const { sendEvent } = useAnalytics();
  const retry = useRef<Timer>(undefined);

  useEffect(() => () => clearTimeout(retry.current), []);

  function moveSignedOut(target: DeepLinkTarget) {
    const isSignedOut = navigationRef.getRootState()?.routeNames.includes(Navigation.LandingStack);
    if (!isSignedOut || areInterruptionsHeld()) return;

    if (target.name === Navigation.SignUpFlow) rootNavigation.navigate(Navigation.SignUpFlow);
    else if (opensLogIn) rootNavigation.navigate(Navigation.LogIn);
  }

  return (url: string, event: AnalyticsEvent) => {
    const target = deepLinkTarget(url);
    clearTimeout(retry.current);

    // A registration link has nowhere to lead inside a session.
    const leadsOn =
      target && target.name !== Navigation.SignUpFlow && target.name !== currentRouteName();
    // A copy, so that a second tap on a link that is still waiting counts as a new one.
    setSavedDeepLinkNavigation(leadsOn ? { ...target } : null);
    if (!target) return;

    whenReady(retry, () => {
      if (currentRouteName() === target.name) return;
      void sendEvent(event);
      moveSignedOut(target);
    });
  };
}
