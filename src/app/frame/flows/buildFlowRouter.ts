import {
  CommonActions,
  StackRouter,
  type ParamListBase,
  type Router,
  type RouterConfigOptions,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native';

type FlowState = StackNavigationState<ParamListBase>;
type StackAction = Parameters<ReturnType<typeof StackRouter>['getStateForAction']>[1];

export interface StepMove {
  type: 'GO_TO_NEXT_STEP' | 'GO_TO_PREVIOUS_STEP';
  /** The key of the step that asks. */
  source?: string;
}

/** A stack whose routes are the steps visited, always in the order of the step list. */
export function buildFlowRouter(
  options: StackRouterOptions,
): Router<FlowState, StackAction | StepMove> {
  const stack = StackRouter(options);

  function showStep(
    state: FlowState,
    name: string,
    params: object | undefined,
    config: RouterConfigOptions,
  ) {
    const position = state.routeNames.indexOf(name);
    const routes = state.routes.filter((route) => state.routeNames.indexOf(route.name) <= position);
    if (routes.length === 0) {
      return stack.getRehydratedState({ routes: [{ name, params }] }, config);
    }
    const upToStep = { ...state, routes, index: routes.length - 1 };
    return stack.getStateForAction(upToStep, CommonActions.navigate(name, params), config);
  }

  return {
    ...stack,
    shouldActionChangeFocus: (action) => action.type === 'NAVIGATE',

    getStateForAction(state, action, config) {
      switch (action.type) {
        case 'GO_TO_NEXT_STEP':
        case 'GO_TO_PREVIOUS_STEP': {
          const step = adjacentStep(state, action);
          // Answering with the same state keeps the move from reaching an outer flow.
          return step ? showStep(state, step, undefined, config) : state;
        }
        case 'NAVIGATE': {
          const { name, params } = action.payload;
          return state.routeNames.includes(name) ? showStep(state, name, params, config) : null;
        }
        case 'RESET':
        case 'POP_TO_TOP':
          // These are meant for the stack that holds the flow.
          return null;
        default:
          return stack.getStateForAction(state, action, config);
      }
    },
  };
}

function adjacentStep(state: FlowState, move: StepMove) {
  const shown = state.routes[state.index];
  // Only the step on show can move the flow, so a double press moves one step.
  if (!shown || shown.key !== move.source) return undefined;

  const offset = move.type === 'GO_TO_NEXT_STEP' ? 1 : -1;
  return state.routeNames[state.routeNames.indexOf(shown.name) + offset];
}
