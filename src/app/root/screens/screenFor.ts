import type { ComponentType } from 'react';
import { bankAccountsScreens } from './bankAccounts';
import { dashboardScreens } from './dashboard';
import { frameScreens } from './frame';
import { identityScreens } from './identity';
import { investingScreens } from './investing';
import { moneyMovementScreens } from './moneyMovement';
import { onboardingScreens } from './onboarding';
import { profileScreens } from './profile';
import { signInScreens } from './signIn';

const screens = {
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

/** The routes that have a screen. Steps that only a flow knows are not among them. */
export type RegisteredRouteName = keyof typeof screens;

export function screenFor(name: RegisteredRouteName): ComponentType {
  return screens[name];
}
