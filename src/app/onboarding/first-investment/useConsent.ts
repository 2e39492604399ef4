import { useState } from 'react';
import { useUiInteractions } from '@/app/frame/account-data/useUiInteractions';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { asRequestFailure, RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useAcceptCorbelParticipation } from '@/app/investing/aq3/corbel-terms/useAcceptCorbelParticipation';
import { useEasedLayout } from '@/app/ui/layout/useEasedLayout';
import { DarkFlag, UiInteractionName } from '@/app/vocabulary';

const ACCEPTED = UiInteractionName.HasAcceptedIndexTermsAndConditions;

/** The backend has answered that it does not take the user's acceptance of the terms. */
export class ConsentRefusal extends RequestFailure {}

export function useConsent() {
  const { accountSecureId, autoInvestorAccountId } = useAccounts();
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const { acceptCorbelParticipation } = useAcceptCorbelParticipation();
  const { hasPerformedUiInteraction, recordUiInteraction } = useUiInteractions({
    accountSecureId,
    interactionNames: [ACCEPTED],
  });
  const [isTicked, setIsTicked] = useState(false);
  const isRequired =
    getBooleanFeatureFlag(DarkFlag.ShowNewUsersVerifyTransferConsentCheckbox) &&
    !hasPerformedUiInteraction(ACCEPTED);

  useEasedLayout([isRequired ? 'required' : 'settled']);

  /** Rejects unless the backend has taken the acceptance. */
  async function record() {
    if (autoInvestorAccountId) {
      const input = { accountSecureId: autoInvestorAccountId };
      await acceptCorbelParticipation({ input }).catch((thrown: unknown) => {
        throw asRequestFailure(thrown).kind === 'refused' ? new ConsentRefusal('refused') : thrown;
      });
    }
    void recordUiInteraction(ACCEPTED);
  }

  return { isRequired, isTicked, toggle: () => setIsTicked(!isTicked), record };
}

export type Consent = ReturnType<typeof useConsent>;
