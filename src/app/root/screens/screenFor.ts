import type { ComponentType } from 'react';
import type { RouteName } from '@/app/frame/navigation/RootParamList';
import { bankAccountsScreens } from './bankAccounts';
import { dashboardScreens } from './dashboard';
import { frameScreens } from './frame';
import { identityScreens } from './identity';
import { investingScreens } from './investing';
import { moneyMovementScreens } from './moneyMovement';
import { onboardingScreens } from './onboarding';
import { profileScreens } from './profile';
import type { ScreenRegistry } from './ScreenRegistry';
import { signInScreens } from './signIn';

const screens: ScreenRegistry = {
  ...frameScreens,
  ...signInScreens,
  ...identityScreens,
  ...bankAccountsScreens,
  ...moneyMovementScreens,
  ...investingScreens,
  ...profileScreens,
  ...onboardingScreens,
  ...dashboardScreens,
};

export function screenFor(name: RouteName): ComponentType {
  return screens[name] ?? UnregisteredScreen;
}

function UnregisteredScreen() {
  return null;
}
