import { useUiInteractions } from '@/app/frame/account-data/useUiInteractions';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import {
  AnalyticsEvent,
  Navigation,
  TermsAndConditions,
  UiInteractionName,
} from '@/app/vocabulary';
import { useAcceptCorbelParticipation } from '../corbel-terms/useAcceptCorbelParticipation';
import { useTermsAndConditionsAcceptances } from '../corbel-terms/useTermsAndConditionsAcceptances';
import { useSettingsSnackbars } from '../useSettingsSnackbars';
import { useWithAutoInvestorAccount } from '../useWithAutoInvestorAccount';

const ACCEPTED = UiInteractionName.HasAcceptedIndexTermsAndConditions;

/** Whether the automatic account may invest in the Corbel Portfolio, and the way to allow it. */
export function useCorbelTerms() {
  const { autoInvestorAccountId } = useAccounts();
  const navigation = useAppNavigation();
  const { sendEvent } = useAnalytics();
  const { parseAndLogError } = useParseError(Navigation.AQ3Settings);
  const { saySaved } = useSettingsSnackbars();
  const withAccount = useWithAutoInvestorAccount(Navigation.AQ3Settings);
  const { acceptCorbelParticipation } = useAcceptCorbelParticipation();
  const { submit, busy, succeeded } = useSubmitGuard();
  useStayOnScreen(busy);
  const { hasAcceptedCorbelTerms, error } = useTermsAndConditionsAcceptances({
    accountSecureId: autoInvestorAccountId,
    termsType: TermsAndConditions.Aq3AutomaticReitInvesting,
  });
  const { recordUiInteraction } = useUiInteractions({
    accountSecureId: autoInvestorAccountId,
    interactionNames: [ACCEPTED],
  });

  function onSuccess() {
    void sendEvent(AnalyticsEvent.AcceptIndexTermsAndConditions);
    void recordUiInteraction(ACCEPTED);
    saySaved();
  }

  function onFailure({ kind, text, handled }: RequestFailure) {
    if (handled) return;
    navigation.navigate(Navigation.Error, {
      message: kind === 'refused' ? parseAndLogError(text) : text,
    });
  }

  const accept = () =>
    withAccount((accountSecureId) =>
      submit(() => acceptCorbelParticipation({ input: { accountSecureId } }), {
        onSuccess,
        onFailure,
      }),
    );

  return {
    isAccepted: hasAcceptedCorbelTerms || succeeded,
    isUnknown: error !== null,
    isAccepting: busy,
    accept,
  };
}
