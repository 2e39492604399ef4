import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootParamList, RouteName } from './RootParamList';

export const navigationRef = createNavigationContainerRef<RootParamList>();

/** The innermost focused route, or none until a navigator is mounted. */
export function currentRouteName(): RouteName | undefined {
  return navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
}
