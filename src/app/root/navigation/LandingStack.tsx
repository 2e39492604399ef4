import { baseStackListeners } from '@/app/frame/navigation/baseStackOptions';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { screenFor } from '@/app/root/screens/screenFor';
import { usePreloadWhenIdle } from '@/app/ui/lazy/usePreloadWhenIdle';
import { Navigation, NavigationState } from '@/app/vocabulary';
import { settings } from '@/platform/settings';
import { Stack, stackScreens } from './Stack';
import { fade, instant } from './transitions';

const SCREENS = [
  Navigation.LogIn,
  Navigation.MfaVerification,
  Navigation.ForgotPassword,
  Navigation.SignUpFlow,
  Navigation.OnboardingAccreditedInvestorSignature,
  Navigation.MaintenanceMode,
  Navigation.Error,
];

const STAFF_SCREENS = [
  Navigation.SecretScreen,
  Navigation.SecretScreenSandbox,
  Navigation.AssumeIdentity,
  Navigation.SandboxA,
  Navigation.SandboxB,
];

const LIKELY_NEXT = [Navigation.LogIn, Navigation.SignUpFlow].map(screenFor);

/** Everything that a signed-out user can reach. */
export function LandingStack() {
  const { navigationState } = useNavigationContext();
  const wasForcedOut = navigationState === NavigationState.LoginWithError;
  usePreloadWhenIdle(LIKELY_NEXT);

  return (
    <Stack.Navigator
      initialRouteName={wasForcedOut ? Navigation.LogIn : Navigation.Landing}
      screenOptions={fade}
      screenListeners={baseStackListeners}
    >
      {stackScreens([Navigation.Landing], instant)}
      {stackScreens(SCREENS)}
      {settings.BETA === 'true' && stackScreens(STAFF_SCREENS)}
    </Stack.Navigator>
  );
}
