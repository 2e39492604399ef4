import { START_PAGE_ACCOUNT_SUMMARY } from '@/app/api/accounts';
import {
  AUTO_INVESTOR_ACCOUNT_CONFIG,
  AUTO_INVESTOR_ACCOUNT_RUN_COLLECTION,
  CANCEL_AUTO_INVESTOR_ACCOUNT_RUN,
} from '@/app/api/autoInvestor';
import { GET_MONEY_AT_WORK_OVER_TIME } from '@/app/api/portfolio';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';

// Cancelling a run also pauses the account, and its money goes back to cash.
const CHANGED = [
  AUTO_INVESTOR_ACCOUNT_RUN_COLLECTION,
  AUTO_INVESTOR_ACCOUNT_CONFIG,
  START_PAGE_ACCOUNT_SUMMARY,
  GET_MONEY_AT_WORK_OVER_TIME,
];

interface Outcomes {
  onCompleted: (runId: string) => void;
  /** Not called when the app has acted on the failure already, as it does on an outage. */
  onError: () => void;
}

/** Cancels one run at a time. */
export function useCancelAccountRun({ onCompleted, onError }: Outcomes) {
  const { mutate } = useApiMutation(CANCEL_AUTO_INVESTOR_ACCOUNT_RUN, {
    refetchQueries: CHANGED,
    refetchIfInDoubt: CHANGED,
  });
  const { submit, busy } = useSubmitGuard({ repeatable: true });
  useStayOnScreen(busy);

  const cancelInvestment = (id: string) =>
    submit(() => mutate({ input: { id } }), {
      onSuccess: () => onCompleted(id),
      onFailure: ({ handled }) => handled || onError(),
    });

  return { cancelInvestment, loading: busy };
}
