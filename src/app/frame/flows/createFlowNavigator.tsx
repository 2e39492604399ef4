import {
  createNavigatorFactory,
  useLocale,
  useNavigationBuilder,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
  type TypedNavigator,
} from '@react-navigation/native';
import {
  StackView,
  type StackNavigationEventMap,
  type StackNavigationOptions,
  type StackNavigatorProps,
  type StackTypeBag,
} from '@react-navigation/stack';
import { useState } from 'react';
import { baseStackListeners, baseStackOptions } from '@/app/frame/navigation/baseStackOptions';
import type { RootParamList } from '@/app/frame/navigation/RootParamList';
import { buildFlowRouter } from './buildFlowRouter';
import { declaredSteps, keepShownStep, type DeclaredStep } from './declaredSteps';
import { FlowStep } from './FlowStep';

/**
 * A wizard whose steps are its child screens, in order. Write a conditional step as
 * `{condition && <Flow.Screen />}`, and two alternatives as one `a ? b : c`.
 *
 * A step that leaves the list while it is shown stays until it moves. The move then goes to the
 * next step that is present.
 */
export function createFlowNavigator(): TypedNavigator<
  StackTypeBag<RootParamList, undefined>,
  undefined
> {
  return createNavigatorFactory(FlowNavigator)();
}

function FlowNavigator({
  id,
  initialRouteName,
  children,
  screenListeners = baseStackListeners,
  screenOptions,
  ...viewProps
}: StackNavigatorProps) {
  const { direction } = useLocale();
  const [shownStep, setShownStep] = useState<DeclaredStep>();
  const steps = keepShownStep(declaredSteps(children), shownStep);

  const { state, describe, descriptors, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    StackNavigationOptions,
    StackNavigationEventMap
  >(buildFlowRouter, {
    id,
    initialRouteName: steps.find((step) => step.name === initialRouteName)?.name,
    children: steps.map((step) => step.element),
    screenListeners,
    screenOptions: (screen) => ({
      ...baseStackOptions,
      ...(typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions),
    }),
    screenLayout: (screen) => <FlowStep>{screen.children}</FlowStep>,
  });

  const shownName = state.routes[state.index]?.name;
  if (shownName !== shownStep?.name) setShownStep(steps.find((step) => step.name === shownName));

  return render(
    <StackView
      {...viewProps}
      direction={direction}
      state={state}
      describe={describe}
      descriptors={descriptors}
      navigation={navigation}
    />,
  );
}
