import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { areInterruptionsHeld, useInterruption } from '@/app/frame/navigation/interruptions';
import { currentRouteName, navigationRef } from '@/app/frame/navigation/navigationRef';
import { rootNavigation } from '@/app/frame/navigation/rootNavigation';
import { landingStackPages } from '@/app/frame/navigation/stackPages';
import { hasExpired } from '@/app/frame/session/tokens';
import { useAuth } from '@/app/frame/session/useAuth';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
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
  const { resetOverlay } = useOverlay();

  useInterruption(savedDeepLinkNavigation, (target) => {
    // A dialog or a sheet would outlive its screen, and still send.
    resetOverlay();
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

function waitUntil(isReady: () => boolean, retry: RefObject<Timer | undefined>, act: () => void) {
  clearTimeout(retry.current);
  if (isReady()) return act();
  retry.current = setTimeout(() => {
    console.log('set deep link');
    waitUntil(isReady, retry, act);
  }, READY_RETRY_MS);
}

function useReceiveLink({ opensLogIn }: { opensLogIn: boolean }) {
  const { userJwt, setSavedDeepLinkNavigation } = useAuth();
  const { sendEvent } = useAnalytics();
  const retry = useRef<Timer>(undefined);
  const holdsNoExpiredToken = useStableCallback(() => !userJwt || !hasExpired(userJwt));

  useEffect(() => () => clearTimeout(retry.current), []);

  function moveSignedOut(target: DeepLinkTarget) {
    const isSignedOut = navigationRef.getRootState()?.routeNames.includes(Navigation.LandingStack);
    if (!isSignedOut || areInterruptionsHeld()) return;

    if (target.name === Navigation.SignUpFlow) rootNavigation.navigate(Navigation.SignUpFlow);
    // The link is followed after the log-in, which ends with the code page. Another may cover that.
    else if (opensLogIn && !landingStackPages().includes(Navigation.MfaVerification)) {
      rootNavigation.navigate(Navigation.LogIn);
    }
  }

  function follow(url: string, event: AnalyticsEvent) {
    const target = deepLinkTarget(url);

    // A registration link has nowhere to lead inside a session.
    const leadsOn =
      target && target.name !== Navigation.SignUpFlow && target.name !== currentRouteName();
    // A copy, so that a second tap on a link that is still waiting counts as a new one.
    setSavedDeepLinkNavigation(leadsOn ? { ...target } : null);
    if (!target) return;

    waitUntil(navigationRef.isReady, retry, () => {
      if (currentRouteName() === target.name) return;
      void sendEvent(event);
      moveSignedOut(target);
    });
  }

  // A link can wake the app on a session that has run out. The sign-out would take the link with it.
  return (url: string, event: AnalyticsEvent) =>
    waitUntil(holdsNoExpiredToken, retry, () => follow(url, event));
}
