import { useUiInteractions } from '@/app/frame/account-data/useUiInteractions';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useDelayedMove } from '@/app/frame/navigation/useDelayedMove';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { AnalyticsEvent, UiInteractionName } from '@/app/vocabulary';
import { useAcceptCorbelParticipation } from '../corbel-terms/useAcceptCorbelParticipation';
import { useSettingsSnackbars } from '../useSettingsSnackbars';
import { useWithAutoInvestorAccount } from '../useWithAutoInvestorAccount';

const ACCEPTED = UiInteractionName.HasAcceptedIndexTermsAndConditions;
const DISMISSED = UiInteractionName.HasDismissedIndexTermsAndConditionsModal;
const CLOSES_AFTER_MS = 2000;

/** The two answers to the offer. */
export function useUpgradeModal(snackbarTestID: string) {
  const { autoInvestorAccountId } = useAccounts();
  const navigation = useAppNavigation();
  const { sendEvent } = useAnalytics();
  const { saySaved, sayNotSaved } = useSettingsSnackbars(snackbarTestID);
  const withAccount = useWithAutoInvestorAccount();
  const { acceptCorbelParticipation } = useAcceptCorbelParticipation();
  const { submit, busy, succeeded } = useSubmitGuard();
  useStayOnScreen(busy);
  const { recordUiInteraction } = useUiInteractions({
    accountSecureId: autoInvestorAccountId,
    interactionNames: [ACCEPTED, DISMISSED],
  });

  useDelayedMove(succeeded, navigation.goBack, CLOSES_AFTER_MS);

  const upgrade = () =>
    withAccount((accountSecureId) =>
      submit(() => acceptCorbelParticipation({ input: { accountSecureId } }), {
        onSuccess() {
          void recordUiInteraction(ACCEPTED);
          void sendEvent(AnalyticsEvent.AcceptIndexTermsAndConditions);
          saySaved();
        },
        onFailure: sayNotSaved,
      }),
    );

  function dismiss() {
    if (busy || !navigation.isFocused()) return;
    if (!succeeded) {
      void recordUiInteraction(DISMISSED);
      void sendEvent(AnalyticsEvent.DismissIndexTermsAndConditionsModal);
    }
    navigation.goBack();
  }

  return { upgrade, dismiss, isUpgrading: busy, isUpgraded: succeeded };
}
