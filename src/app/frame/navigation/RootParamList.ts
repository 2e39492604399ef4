import type { BankAccountsParamList } from './params/bankAccounts';
import type { DashboardParamList } from './params/dashboard';
import type { FrameParamList } from './params/frame';
import type { IdentityParamList } from './params/identity';
import type { InvestingParamList } from './params/investing';
import type { MoneyMovementParamList } from './params/moneyMovement';
import type { OnboardingParamList } from './params/onboarding';
import type { ProfileParamList } from './params/profile';
import type { SignInParamList } from './params/signIn';

/** Every route and flow step, with its params. A secret is never a param. */
export type RootParamList = FrameParamList &
  SignInParamList &
  IdentityParamList &
  BankAccountsParamList &
  MoneyMovementParamList &
  InvestingParamList &
  ProfileParamList &
  OnboardingParamList &
  DashboardParamList;

export type RouteName = keyof RootParamList;

/** A route's name, with the params that it takes. A flow may be given its steps, of which the last is shown. */
export type RouteTarget = {
  [Name in RouteName]: undefined extends RootParamList[Name]
    ? { name: Name; params?: RootParamList[Name]; state?: { routes: RouteTarget[] } }
    : { name: Name; params: RootParamList[Name] };
}[RouteName];

type AppRoutes = RootParamList;

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type -- merged with the library's own
    interface RootParamList extends AppRoutes {}
  }
}

/** The screens that can be opened by their name alone. */
export type RouteWithoutParams = {
  [Name in RouteName]: undefined extends RootParamList[Name] ? Name : never;
}[RouteName];
