import { subDays } from 'date-fns/subDays';
import { useState } from 'react';
import { FailedFundsTransfersDocument } from '@/app/api/generated/operations';
import type { FailedFundsTransfer } from '@/app/api/records';
import { useUiInteractions } from '@/app/frame/account-data/useUiInteractions';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { readInstant } from '@/app/ui/format/calendarDay';
import { FundsTransferState, UiInteractionName } from '@/app/vocabulary';

const LOOK_BACK_DAYS = 30;
const DISMISSAL = UiInteractionName.HasDismissedFailedFundsTransferNotification;

const updateTime = ({ updatedAt }: FailedFundsTransfer) => readInstant(updatedAt)?.getTime() ?? 0;

/** A failure stops being news once any other transfer has followed it. */
function latestIfFailed(transfers: readonly FailedFundsTransfer[]) {
  const [latest] = [...transfers].sort((a, b) => updateTime(b) - updateTime(a));
  return latest?.state === FundsTransferState.Failed ? latest : null;
}

/** The failed transfer that the user has still to hear of. */
export function useFailedFundsTransfers() {
  const { accountSecureId } = useAccounts();
  const { uiInteractionsLoaded, getInteraction, recordUiInteraction } = useUiInteractions({
    accountSecureId,
    interactionNames: [DISMISSAL],
  });
  const [lookBackStart] = useState(() => subDays(new Date(), LOOK_BACK_DAYS).toISOString());
  const [dismissedId, setDismissedId] = useState<string>();

  const { data } = useApiQuery(FailedFundsTransfersDocument, {
    variables: { from: getInteraction(DISMISSAL)?.updatedAt ?? lookBackStart },
    skip: !accountSecureId || !uiInteractionsLoaded,
  });

  const latest = latestIfFailed(data?.fundsTransfers ?? []);

  function dismiss() {
    setDismissedId(latest?.id);
    void recordUiInteraction(DISMISSAL);
  }

  return {
    lastFailedFundsTransfer: latest?.id === dismissedId ? null : latest,
    /** Hides it here at once, and elsewhere once the backend has recorded that. */
    dismiss,
  };
}
