import type { RootParamList, RouteName } from '@/app/frame/navigation/RootParamList';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useFlow } from './useFlow';

type RouteWithoutParams = {
  [Name in RouteName]: undefined extends RootParamList[Name] ? Name : never;
}[RouteName];

/** The way on from a step: to the named screen, unless a flow holds the step and knows better. */
export function useMoveOn() {
  const { canGoToNextStep, goToNextStep } = useFlow();
  const navigation = useAppNavigation();

  return (screenOutsideFlow: RouteWithoutParams) =>
    canGoToNextStep ? goToNextStep() : navigation.navigate(screenOutsideFlow);
}
