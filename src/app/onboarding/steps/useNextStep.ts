import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useFlow } from '@/app/frame/flows/useFlow';

/** A step can still be pressed while it slides away. `hasMovedOn` holds until it is shown again. */
export function useNextStep() {
  const { canGoToNextStep, goToNextStep } = useFlow();
  const isFocused = useIsFocused();
  const hasMoved = useRef(false);

  useEffect(() => {
    if (isFocused) hasMoved.current = false;
  }, [isFocused]);

  function moveOn() {
    hasMoved.current = canGoToNextStep;
    goToNextStep();
  }

  return { canGoToNextStep, moveOn, hasMovedOn: () => hasMoved.current };
}
