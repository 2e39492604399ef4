import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import type { StepMove } from './buildFlowRouter';

export interface FlowMoves {
  /** Moves once the state set just before the call has rebuilt the step list. */
  goToNextStep: () => void;
  goToPreviousStep: () => void;
  /** Leaves the whole flow, at once. */
  quitFlow: () => void;
}

interface FlowContextValue {
  currentStep: string;
  /** The step's position in the step list, or -1 while a dropped step animates away. */
  currentStepIndex: number;
  stepCount: number;
  moves: FlowMoves;
}

/** Null outside any flow. */
const FlowContext = createContext<FlowContextValue | null>(null);

export const useFlowContext = () => use(FlowContext);

const waitForRerender = (move: () => void) => void setTimeout(move, 0);

/** Tells the screen inside it where it stands in its flow, and makes its moves. */
export function FlowStep({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const route = useRoute();
  const stepNames = useNavigationState((state): readonly string[] => state.routeNames);
  const [requestedMove, requestMove] = useState<StepMove>();
  const [moves] = useState<FlowMoves>(() => ({
    goToNextStep: () => waitForRerender(() => requestMove({ type: 'GO_TO_NEXT_STEP' })),
    goToPreviousStep: () => waitForRerender(() => requestMove({ type: 'GO_TO_PREVIOUS_STEP' })),
    quitFlow: () => navigation.getParent()?.goBack(),
  }));

  // A step often changes the step list just before it moves. Going through state makes sure that
  // the new list has been drawn first, which the timer alone cannot promise after an `await`.
  useEffect(() => {
    if (requestedMove) navigation.dispatch(requestedMove);
  }, [navigation, requestedMove]);

  return (
    <FlowContext
      value={{
        currentStep: route.name,
        currentStepIndex: stepNames.indexOf(route.name),
        stepCount: stepNames.length,
        moves,
      }}
    >
      {children}
    </FlowContext>
  );
}
