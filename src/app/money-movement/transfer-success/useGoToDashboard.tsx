import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { checkAllowedToPromptFeedbackRequest } from '@/app/frame/feedback/checkAllowedToPromptFeedbackRequest';
import { mainStackPages } from '@/app/frame/navigation/stackPages';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { sleep } from '@/app/ui/timing/sleep';
import { Navigation, NavigationState } from '@/app/vocabulary';
import { errorReporter } from '@/platform/error-reporting';
import { useFundsTransferList } from '../history/useFundsTransferList';
import { FeedbackRequestBottomSheet } from './FeedbackRequestBottomSheet';
import { LAST_SEEN, OPTED_OUT, useFeedbackInteractions } from './useFeedbackInteractions';

const FEEDBACK_DELAY_MS = 1000;
/** Nobody waits longer to leave. */
const DECISION_LIMIT_MS = 3000;

/** Leaves the success screen, and asks for feedback over the dashboard when that is due. */
export function useGoToDashboard() {
  const navigation = useAppNavigation();
  const { accountSecureId } = useAccounts();
  const { setNavigationState } = useNavigationContext();
  const { expandBottomSheet } = useOverlay();
  const { refetch: refetchInteractions } = useFeedbackInteractions(accountSecureId);
  const { refetchFundTransferList } = useFundsTransferList();
  const { submit, busy } = useSubmitGuard({ repeatable: true });

  async function isFeedbackDue() {
    const [answer, transferList] = await Promise.all([
      refetchInteractions(),
      refetchFundTransferList(),
    ]);
    if (!answer || !transferList) return false;

    const [optOut, lastSeen] = [OPTED_OUT, LAST_SEEN].map((name) =>
      answer.uiInteractions?.find(({ interaction }) => interaction === name),
    );
    return checkAllowedToPromptFeedbackRequest(optOut, lastSeen, transferList, errorReporter);
  }

  function leave(asksForFeedback: boolean) {
    // An expired session ends this screen during the reloads, and must stay ended.
    if (!navigation.isFocused()) return;
    if (asksForFeedback) {
      const sheet = <FeedbackRequestBottomSheet accountSecureId={accountSecureId} />;
      setTimeout(() => {
        // A link that has waited for the transfer may have opened its page meanwhile.
        if (mainStackPages().at(-1) === Navigation.TabNavigator) expandBottomSheet(sheet);
      }, FEEDBACK_DELAY_MS);
    }
    void setNavigationState(NavigationState.SignedIn);
    navigation.popToTop();
  }

  return {
    goToDashboard: () =>
      submit(() => Promise.race([isFeedbackDue(), sleep(DECISION_LIMIT_MS).then(() => false)]), {
        onSuccess: leave,
        onFailure: () => leave(false),
      }),
    isLeaving: busy,
  };
}
