import {
  AccountsDocument,
  AutoInvestorAccountConfigDocument,
  AutoInvestorAccountRunCollectionDocument,
  CancelAutoInvestorAccountRunDocument,
  MultiAccountInvestorActivitySummaryDocument,
  StartPageAccountSummaryDocument,
} from '@/app/api/generated/operations';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';

// Cancelling a run also pauses the account, and its money goes back to cash.
const CHANGED = [
  AccountsDocument,
  AutoInvestorAccountRunCollectionDocument,
  AutoInvestorAccountConfigDocument,
  StartPageAccountSummaryDocument,
  MultiAccountInvestorActivitySummaryDocument,
];

interface Outcomes {
  onCompleted: (runId: string) => void;
  /** Not called when the app has acted on the failure already, as it does on an outage. */
  onError: () => void;
}

/** Cancels one run at a time. */
export function useCancelAccountRun({ onCompleted, onError }: Outcomes) {
  const { mutate } = useApiMutation(CancelAutoInvestorAccountRunDocument, {
    refetchQueries: CHANGED,
  });
  const { submit, busy } = useSubmitGuard({ repeatable: true, isOrder: true });
  useStayOnScreen(busy);

  const cancelInvestment = (id: string) =>
    submit(() => mutate({ input: { id } }), {
      onSuccess: () => onCompleted(id),
      onFailure: ({ handled }) => handled || onError(),
    });

  return { cancelInvestment, loading: busy };
}
