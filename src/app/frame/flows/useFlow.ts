import { useFlowContext, type FlowMoves } from './FlowStep';

const NO_MOVES: FlowMoves = { goToNextStep() {}, goToPreviousStep() {}, quitFlow() {} };

/** Where a screen stands in its flow. The moves never change, and do nothing outside a flow. */
export function useFlow() {
  const flow = useFlowContext();

  return {
    isScreenInFlow: flow !== null,
    currentStep: flow?.currentStep,
    progress: flow ? Math.max(flow.currentStepIndex, 0) / flow.stepCount : 0,
    canGoToPreviousStep: flow !== null && flow.currentStepIndex > 0,
    canGoToNextStep: flow !== null && flow.currentStepIndex < flow.stepCount - 1,
    ...(flow?.moves ?? NO_MOVES),
  };
}
