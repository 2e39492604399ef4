import { baseStackListeners } from '@/app/frame/navigation/baseStackOptions';
import { screenFor } from '@/app/root/screens/screenFor';
import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import { usePreloadWhenIdle } from '@/app/ui/lazy/usePreloadWhenIdle';
import { Navigation } from '@/app/vocabulary';
import {
  FADING_SCREENS,
  INSTANT_SCREENS,
  RISING_SCREENS,
  SLIDING_SCREENS,
} from './mainStackScreens';
import { Stack, stackScreens } from './Stack';
import { fade, horizontal, instant, vertical } from './transitions';

const TabNavigator = lazyComponent(() => import('./tabs/TabNavigator').then((m) => m.TabNavigator));

const HOME = [TabNavigator, screenFor(Navigation.Dashboard)];

/** Every page of the signed-in app. */
export function MainStack() {
  usePreloadWhenIdle(HOME);

  return (
    <Stack.Navigator
      initialRouteName={Navigation.PostLoginLoading}
      screenOptions={fade}
      screenListeners={baseStackListeners}
    >
      <Stack.Screen name={Navigation.TabNavigator} component={TabNavigator} />
      {stackScreens(FADING_SCREENS)}
      {stackScreens(SLIDING_SCREENS, horizontal)}
      {stackScreens(RISING_SCREENS, vertical)}
      {stackScreens(INSTANT_SCREENS, instant)}
    </Stack.Navigator>
  );
}
