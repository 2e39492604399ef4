import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { KycState, Navigation } from '@/app/vocabulary';

/**
 * Sends what the backend asks for, once, and leaves for the waiting screen when the backend has it.
 * The answer to that can be lost, so a KYC state that has moved on tells it too.
 */
export function useSubmitForReview(onTaken?: () => void) {
  const { kycState, refetchAccounts } = useAccounts();
  const [stateAtFirst] = useState(kycState);
  const navigation = useAppNavigation();
  const { submit, locked, succeeded } = useSubmitGuard();
  useStayOnScreen(locked);

  const hasMovedOn = kycState === KycState.Pending || kycState !== stateAtFirst;
  const isTaken = useIsFocused() && (succeeded || hasMovedOn);
  const leave = useEffectEvent(() => {
    onTaken?.();
    navigation.reset({ name: Navigation.VerifyIdentityPending });
  });
  useEffect(() => {
    if (isTaken) leave();
  }, [isTaken]);

  const submitForReview = (
    send: () => Promise<unknown>,
    onFailure: (failure: RequestFailure) => void,
  ) =>
    submit(send, {
      // The backend has it whether or not this read succeeds.
      onSuccess: () => Promise.allSettled([refetchAccounts()]),
      onFailure(failure) {
        // The backend also refuses what it has taken before.
        if (failure.kind === 'refused') void refetchAccounts();
        if (!failure.handled) onFailure(failure);
      },
    });

  return { submitForReview, submitting: locked };
}
