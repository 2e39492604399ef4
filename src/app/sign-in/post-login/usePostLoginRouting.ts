import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { resolveNavigation } from '@/app/frame/deep-links/resolveNavigation';
import type { ContactInformationVerificationRouteParams } from '@/app/frame/navigation/params/signIn';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { useAuth } from '@/app/frame/session/useAuth';
import { AffiliateEventName, AnalyticsEvent, Navigation, NavigationState } from '@/app/vocabulary';
import { postLoginRoute, type PostLoginRoute } from './postLoginRoute';
import { useForceLogOutOnAccountError } from './useForceLogOutOnAccountError';
import { useSessionFacts } from './useSessionFacts';

const STALL_LIMIT_MS = 30_000;

/** Replaces the page with the user's first one, or ends a session whose data stops arriving. */
export function usePostLoginRouting() {
  const navigation = useAppNavigation();
  const page = useNavigation();
  const { navigationState, setNavigationState } = useNavigationContext();
  const { savedDeepLinkNavigation, setSavedDeepLinkNavigation, setLoginCredentials } = useAuth();
  const { email, isOnboarding, accountsFailed, refetchAccounts } = useAccounts();
  const { sendEvent } = useAnalytics();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const { forceLogOut } = useForceLogOutOnAccountError();
  const facts = useSessionFacts();
  const route = postLoginRoute(facts);
  const hasMovedOn = useRef(false);

  function recordArrival() {
    if (navigationState === NavigationState.PostLoginLoading) {
      void sendAffiliateEvent(AffiliateEventName.LoggedIn);
    } else if (navigationState === NavigationState.Registered) {
      void sendEvent(AnalyticsEvent.Registered);
      void sendAffiliateEvent(AffiliateEventName.UserRegistrationCompleted);
    }
  }

  // A plain `replace` takes the page on top, which can be the maintenance screen.
  function replacePage(name: PostLoginRoute, params?: ContactInformationVerificationRouteParams) {
    page.dispatch((stack) => ({ ...StackActions.replace(name, params), target: stack.key }));
  }

  function open(first: PostLoginRoute) {
    const markSignedIn = () => void setNavigationState(NavigationState.SignedIn);

    switch (first) {
      case Navigation.AddInvestorFromExisting:
        // The app has no way to add an investor account to another kind of account.
        return forceLogOut('login without an investor account', { email });
      case Navigation.ContactInformationVerification:
        if (isOnboarding) markSignedIn();
        return replacePage(first, {
          isLoginAfterEmailChange: true,
          shouldVerifyEmail: true,
        });
      case Navigation.TabNavigator:
        if (!savedDeepLinkNavigation) return replacePage(first);
        setSavedDeepLinkNavigation(null);
        return resolveNavigation(savedDeepLinkNavigation, navigation);
      default:
        markSignedIn();
        return replacePage(first);
    }
  }

  const moveOn = useEffectEvent((first: PostLoginRoute) => {
    recordArrival();
    open(first);
    setLoginCredentials(null);
  });

  useEffect(() => {
    if (!route || hasMovedOn.current) return;
    hasMovedOn.current = true;
    moveOn(route);
  }, [route]);

  // The user may be coming back from the maintenance screen, which can open before this page has loaded.
  useOnFocus(({ isFirst }) => (isFirst && !accountsFailed) || refetchAccounts());

  const giveUp = useEffectEvent(() =>
    forceLogOut('login timeout exceeded', email ? { email } : undefined),
  );

  // Whatever is learnt starts the wait afresh, so a slow connection is not cut off. It does not run
  // under the maintenance screen, which asks the user to be patient.
  const progress = JSON.stringify(facts);
  useEffect(() => {
    if (hasMovedOn.current || !facts.isFocused) return;
    const timer = setTimeout(() => giveUp(), STALL_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [progress, facts.isFocused]);
}
