import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useFlow } from '@/app/frame/flows/useFlow';
import { KycState } from '@/app/vocabulary';

/** A flow keeps a step on show until it moves, and this one has no button that would move it. */
export function useMoveOnOnceCreated() {
  const { kycState } = useAccounts();
  const { goToNextStep } = useFlow();
  const isWaitOver = useIsFocused() && kycState !== KycState.Pending;

  useEffect(() => {
    if (isWaitOver) goToNextStep();
  }, [isWaitOver, goToNextStep]);
}
