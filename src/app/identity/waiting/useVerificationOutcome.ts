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

function usePolledKycState(isFocused: boolean) {
  const { kycState, refetchAccounts } = useAccounts();
  const { areDocumentsSubmitted, customerDocumentationRequired } = useKYC();
  const [hasBeenRead, setHasBeenRead] = useState(false);
  const [hasMovedOn, setHasMovedOn] = useState(false);
  if (!hasMovedOn && !customerDocumentationRequired) setHasMovedOn(true);

  function readAgain() {
    refetchAccounts().then(
      () => setHasBeenRead(true),
      () => {
        // The accounts context has reported it, and the next tick tries again.
      },
    );
  }

  const onForeground = useEffectEvent(readAgain);
  useEffect(() => appState.onForeground(() => onForeground()), []);
  useInterval(() => isFocused && readAgain(), POLL_INTERVAL_MS);

  // The state held on arrival is the one that asked for this submission, not the answer to it. For a
  // document it can stay a while, so only a state that has moved on and come back asks for another.
  const asksForAnother = areDocumentsSubmitted && customerDocumentationRequired;
  const isAnswer = asksForAnother ? hasMovedOn : hasBeenRead;
  return isAnswer || kycState === KycState.ActiveHasCompletedKyc ? kycState : undefined;
}

/** Waits for the backend's answer to a submission, and opens the screen that it calls for. */
export function useVerificationOutcome() {
  const { areDocumentsSubmitted, setHasDocumentError } = useKYC();
  const navigation = useAppNavigation();
  const { closeModal } = useOverlay();
  const isFocused = useIsFocused();
  const kycState = usePolledKycState(isFocused);
  const outcome = isFocused ? kycState : undefined;

  useKycEvent(AnalyticsEvent.KYCCompleted, outcome === KycState.ActiveHasCompletedKyc);

  useEffect(() => {
    function moveOn(screen: 'KycIdentityVerified' | 'KycDocumentationRequiredFlow' | 'KycFlow') {
      // The user may be wondering whether to skip the wait.
      closeModal();
      navigation.navigate(screen);
    }

    if (outcome === KycState.ActiveHasCompletedKyc) {
      moveOn(Navigation.KycIdentityVerified);
    } else if (outcome === KycState.DocumentationRequired) {
      if (areDocumentsSubmitted) setHasDocumentError(true);
      moveOn(Navigation.KycDocumentationRequiredFlow);
    } else if (outcome === KycState.InformationRequired) {
      moveOn(Navigation.KycFlow);
    }
  }, [outcome, areDocumentsSubmitted, setHasDocumentError, closeModal, navigation]);
}
