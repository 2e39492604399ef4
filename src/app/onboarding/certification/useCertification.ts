import { useState } from 'react';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { AnalyticsEvent, strings } from '@/app/vocabulary';
import { useNextStep } from '../steps/useNextStep';

const MOST_INITIALS = 3;

function initialsError(initials: string) {
  if (initials.length > MOST_INITIALS) return strings.YUP.SIGNATURE_ERROR;
  return initials.trim() ? undefined : strings.ERROR.REQUIRED;
}

/** Only the fact of signing is kept: the initials are neither stored nor sent. */
export function useCertification() {
  const { setHasSignedAccreditedCertification } = useSignUpForm();
  const { sendEvent } = useAnalytics();
  const { moveOn, hasMovedOn } = useNextStep();
  // Null until the first change or submit, so that the screen opens without an error.
  const [typed, setInitials] = useState<string | null>(null);
  const initials = typed ?? '';

  function sign() {
    setInitials(initials);
    if (initialsError(initials) || hasMovedOn()) return;
    void sendEvent(AnalyticsEvent.AccreditedInvestorSigned);
    setHasSignedAccreditedCertification(true);
    moveOn();
  }

  return { initials, setInitials, error: typed === null ? undefined : initialsError(typed), sign };
}
