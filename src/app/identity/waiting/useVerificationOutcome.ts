import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { useInterval } from '@/app/ui/timing/useInterval';
import { AnalyticsEvent, KycState, Navigation } from '@/app/vocabulary';
import { appState } from '@/platform/app-state';
import { useKycEvent } from '../analytics/useKycEvent';
import { useKYC } from '../kyc-form/useKYC';

const POLL_INTERVAL_MS = 5000;
const PATIENCE_MS = 60_000;

function usePolledKycState(isFocused: boolean) {
  const { kycState, refetchAccounts } = useAccounts();
  const { isAnswerDue } = useKYC();
  const [arrivedAt] = useState(() => Date.now());
  const [isOverdue, setIsOverdue] = useState(false);

  function readAgain() {
    refetchAccounts().then(
      () => setIsOverdue(Date.now() - arrivedAt >= PATIENCE_MS),
      () => {
        // The accounts context has reported it, and the next tick tries again.
      },
    );
  }

  const onForeground = useEffectEvent(readAgain);
  useEffect(() => appState.onForeground(() => onForeground()), []);
  useInterval(() => isFocused && readAgain(), POLL_INTERVAL_MS);

  // The state that asked for the submission can stay a while, and is no answer. After a minute there may
  // have been one between two reads, or none may come, so the user can send again.
  return isAnswerDue && !isOverdue ? undefined : kycState;
}

/** Waits for the backend's answer to a submission, and opens the screen that it calls for. */
export function useVerificationOutcome() {
  const { isAnswerDue, areDocumentsSubmitted, setHasDocumentError } = useKYC();
  const navigation = useAppNavigation();
  const { closeModal } = useOverlay();
  const isFocused = useIsFocused();
  const kycState = usePolledKycState(isFocused);
  const outcome = isFocused ? kycState : undefined;

  useKycEvent(AnalyticsEvent.KYCCompleted, outcome === KycState.ActiveHasCompletedKyc);

  useEffect(() => {
    function moveOn(screen: 'KycIdentityVerified' | 'KycDocumentationRequiredFlow') {
      // The user may be wondering whether to skip the wait.
      closeModal();
      navigation.navigate(screen);
    }

    if (outcome === KycState.ActiveHasCompletedKyc) {
      moveOn(Navigation.KycIdentityVerified);
    } else if (outcome === KycState.DocumentationRequired) {
      if (areDocumentsSubmitted) setHasDocumentError(!isAnswerDue);
      moveOn(Navigation.KycDocumentationRequiredFlow);
    } else if (outcome === KycState.InformationRequired) {
      closeModal();
      // The wait must not lie behind the form: going back would lead straight here again.
      navigation.replace(Navigation.KycFlow);
    }
  }, [outcome, isAnswerDue, areDocumentsSubmitted, setHasDocumentError, closeModal, navigation]);
}
