import type { RouteWithoutParams } from '@/app/frame/navigation/RootParamList';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useFlow } from './useFlow';

/** The way on from a step: to the named screen, unless a flow holds the step and knows better. */
export function useMoveOn() {
  const { canGoToNextStep, goToNextStep } = useFlow();
  const navigation = useAppNavigation();

  return (screenOutsideFlow: RouteWithoutParams) =>
    canGoToNextStep ? goToNextStep() : navigation.navigate(screenOutsideFlow);
}
