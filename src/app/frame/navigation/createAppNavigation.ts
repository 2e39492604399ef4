import { CommonActions, StackActions, type NavigationAction } from '@react-navigation/native';
import { Navigation } from '@/app/vocabulary';
import type { RootParamList, RouteName, RouteTarget } from './RootParamList';

export interface NavigationHandle {
  dispatch(action: NavigationAction): void;
  canGoBack(): boolean;
  isFocused(): boolean;
}

type Move = <Name extends RouteName>(
  name: Name,
  ...params: undefined extends RootParamList[Name]
    ? [params?: RootParamList[Name]]
    : [params: RootParamList[Name]]
) => void;

/** Each move is made by the innermost navigator that knows the name. */
export interface AppNavigation {
  /** Opens a screen, or returns to it when it is already in the stack. */
  navigate: Move;
  /** Puts a screen in place of this one. From a flow, an outside screen replaces the whole flow. */
  replace: Move;
  /** Returns to a screen, which keeps its params. When it is not in the stack it replaces this one. */
  popTo: (name: RouteName) => void;
  /** Rebuilds the stack from these routes, showing the last. */
  reset: (...routes: [RouteTarget, ...RouteTarget[]]) => void;
  /** Rebuilds the main stack as the tabs, on a fresh dashboard, with these routes on top. */
  resetToTabs: (...routesOnTop: RouteTarget[]) => void;
  goBack: () => void;
  pop: (count: number) => void;
  /** Returns to the first screen of the stack, leaving any flow. */
  popToTop: () => void;
  canGoBack: () => boolean;
  isFocused: () => boolean;
}

export function createAppNavigation(handle: NavigationHandle): AppNavigation {
  function reset(...routes: RouteTarget[]) {
    handle.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  }

  return {
    navigate: (name, ...[params]) => handle.dispatch(navigateAction(name, params)),
    replace: (name, ...[params]) => handle.dispatch(StackActions.replace(name, params)),
    popTo: (name) => handle.dispatch(StackActions.popTo(name, undefined, { merge: true })),
    reset,
    resetToTabs: (...routesOnTop) => reset({ name: Navigation.TabNavigator }, ...routesOnTop),
    goBack: () => handle.dispatch(CommonActions.goBack()),
    pop: (count) => handle.dispatch(StackActions.pop(count)),
    popToTop: () => handle.dispatch(StackActions.popToTop()),
    canGoBack: () => handle.canGoBack(),
    isFocused: () => handle.isFocused(),
  };
}

/** Routes that only a navigator inside the tabs knows, so they are reached through their parent. */
const PARENT_ROUTES: Partial<Record<string, RouteName>> = {
  [Navigation.Dashboard]: Navigation.TabDashboardStack,
  [Navigation.TabDashboardStack]: Navigation.TabNavigator,
  [Navigation.TabTransferStack]: Navigation.TabNavigator,
  [Navigation.TabProfileMenu]: Navigation.TabNavigator,
};

export function navigateAction(name: string, params?: object): NavigationAction {
  const parent = PARENT_ROUTES[name];
  return parent
    ? navigateAction(parent, { screen: name, params, pop: true })
    : CommonActions.navigate(name, params, { pop: true });
}
