import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useWhenInView } from '@/app/frame/navigation/useWhenInView';
import { KycState } from '@/app/vocabulary';

/** A flow keeps a step on show until it moves, and this one has no button that would move it. */
export function useMoveOnOnceCreated() {
  const { kycState } = useAccounts();
  const { goToNextStep } = useFlow();
  useWhenInView(kycState !== KycState.Pending, goToNextStep);
}
