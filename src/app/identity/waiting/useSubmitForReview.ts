import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { useWhenInView } from '@/app/frame/navigation/useWhenInView';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { Navigation, type KycState } from '@/app/vocabulary';
import { useKYC } from '../kyc-form/useKYC';

/**
 * Sends what the backend asks for, once, and leaves for the waiting screen when the backend has it.
 * The answer to that can be lost, so a KYC state that moves on afterwards tells it too. `endedBy` are
 * the states that leave nothing to send, whatever has brought them about.
 */
export function useSubmitForReview(endedBy: readonly KycState[], onTaken?: () => void) {
  const { kycState, refetchAccounts } = useAccounts();
  const { isAnswerDue, setIsAnswerDue } = useKYC();
  const [isInDoubt, setIsInDoubt] = useState(false);
  const navigation = useAppNavigation();
  const { submit, locked, succeeded } = useSubmitGuard();
  useStayOnScreen(locked);

  const hasMovedOn = isInDoubt && !isAnswerDue;
  const isOver = endedBy.some((state) => state === kycState);
  useWhenInView(succeeded || hasMovedOn || isOver, () => {
    onTaken?.();
    navigation.reset({ name: Navigation.VerifyIdentityPending });
  });

  function submitForReview(
    send: () => Promise<unknown>,
    onFailure: (failure: RequestFailure) => unknown,
  ) {
    return submit(send, {
      onSuccess() {
        setIsAnswerDue(true);
        // The backend has it whether or not this read succeeds.
        return Promise.allSettled([refetchAccounts()]);
      },
      onFailure(failure) {
        const isRefused = failure.kind === 'refused';
        setIsInDoubt(!isRefused);
        setIsAnswerDue(!isRefused);
        // The backend also refuses what it has taken before.
        if (isRefused) void refetchAccounts();
        if (!failure.handled) onFailure(failure);
      },
    });
  }

  return { submitForReview, submitting: locked };
}
