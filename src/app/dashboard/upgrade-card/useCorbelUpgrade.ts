import { useEffect } from 'react';
import { useUiInteractions } from '@/app/frame/account-data/useUiInteractions';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useAcceptCorbelParticipation } from '@/app/investing/aq3/corbel-terms/useAcceptCorbelParticipation';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import {
  AnalyticsEvent,
  Navigation,
  SnackbarType,
  strings,
  UiInteractionName,
} from '@/app/vocabulary';
import { settings } from '@/platform/settings';

const ACCEPTED = UiInteractionName.HasAcceptedIndexTermsAndConditions;

/** Whether the automatic account is offered the Corbel Portfolio, and the way to accept. */
export function useCorbelUpgrade(accountSecureId: string) {
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const { sendEvent } = useAnalytics();
  const { isOnboarding } = useAccounts();
  const { acceptCorbelParticipation } = useAcceptCorbelParticipation();
  const { submit, busy, succeeded } = useSubmitGuard();
  useStayOnScreen(busy);
  const { uiInteractionsLoaded, hasPerformedUiInteraction, recordUiInteraction, refetch, error } =
    useUiInteractions({
      accountSecureId,
      interactionNames: [
        ACCEPTED,
        UiInteractionName.HasDismissedIndexTermsAndConditionsModal,
        UiInteractionName.HasSeenWelcomeToAutoInvestorAccountModal,
      ],
    });

  // The terms can also be accepted on other screens.
  useOnFocus(({ isFirst }) => isFirst || refetch());

  const hasAccepted = succeeded || hasPerformedUiInteraction(ACCEPTED);
  const isOffered =
    settings.ENV !== 'test' && uiInteractionsLoaded && !error && !hasAccepted && !isOnboarding;

  useEffect(() => {
    if (isOffered) void sendEvent(AnalyticsEvent.CorbelCardShown);
  }, [isOffered, sendEvent]);

  const handleUpgradeToIndex = () =>
    submit(() => acceptCorbelParticipation({ input: { accountSecureId } }), {
      onSuccess() {
        void recordUiInteraction(ACCEPTED);
        enqueueSnackbar({ type: SnackbarType.Success, body: strings.AQ3_SETTINGS.SAVE_SUCCESS });
      },
      onFailure: ({ text, handled }) =>
        handled || navigation.navigate(Navigation.Error, { message: text }),
    });

  return { isOffered, isUpgrading: busy, handleUpgradeToIndex };
}
