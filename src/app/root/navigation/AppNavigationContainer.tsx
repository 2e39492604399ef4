import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { navigateAction } from '@/app/frame/navigation/createAppNavigation';
import { currentRouteName, navigationRef } from '@/app/frame/navigation/navigationRef';
import { rootNavigation } from '@/app/frame/navigation/rootNavigation';
import type { RouteName } from '@/app/frame/navigation/RootParamList';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Navigation } from '@/app/vocabulary';
import { analytics } from '@/platform/analytics';
import { observability } from '@/platform/observability';
import { settings } from '@/platform/settings';
import { exposeNavigation } from '@/platform/stand-ins/navigation';

/** A route that holds a navigator is the current one only while its code loads. */
const NAVIGATOR_ROUTES = new Set<RouteName>([
  'Master',
  Navigation.LandingStack,
  Navigation.TabNavigator,
  Navigation.TabDashboardStack,
  Navigation.TabTransferStack,
  Navigation.SignUpFlow,
  Navigation.OnboardingFlow,
  Navigation.KycFlow,
  Navigation.KycDocumentationRequiredFlow,
  Navigation.TransferFlow,
  Navigation.MoveFundsFlow,
  Navigation.InvestmentFlow,
]);

/** The app's one navigation container. It reports each change of screen, by name only. */
export function AppNavigationContainer({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  const { trackMetric } = useFeatureFlag();
  const { collapseBottomSheet } = useOverlay();
  const lastScreen = useRef<RouteName>(undefined);

  useEffect(() => {
    exposeNavigation({
      open: (name, params) => navigationRef.dispatch(navigateAction(name, params)),
      currentRoute: currentRouteName,
      rootState: () => navigationRef.getRootState(),
      goBack: () => rootNavigation.canGoBack() && rootNavigation.goBack(),
    });
  }, []);

  function noteScreen() {
    const screen = currentRouteName();
    if (!screen || NAVIGATOR_ROUTES.has(screen) || screen === lastScreen.current) return;

    // The sheets are about what has led to the dashboard, and would cover the next page.
    if (screen !== Navigation.Dashboard) collapseBottomSheet();
    const isFirstScreen = lastScreen.current === undefined;
    lastScreen.current = screen;
    if (isFirstScreen) return;

    trackMetric(screen);
    analytics
      .logScreenView(screen)
      .catch((failure: unknown) => console.warn('Could not report the screen view', failure));
  }

  function startTracking() {
    noteScreen();
    if (settings.ENV !== 'test') observability.trackNavigation(navigationRef);
  }

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.background } }}
      documentTitle={{ enabled: false }}
      onReady={startTracking}
      onStateChange={noteScreen}
    >
      {children}
    </NavigationContainer>
  );
}
