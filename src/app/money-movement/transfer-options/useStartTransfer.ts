import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { AnalyticsEvent, Navigation, NavigationState } from '@/app/vocabulary';

/** Opens the transfer flow, whose form is picked by the navigation state. */
export function useStartTransfer() {
  const navigation = useAppNavigation();
  const { setNavigationState } = useNavigationContext();
  const { sendEvent } = useAnalytics();

  async function openFlow(state: NavigationState) {
    await setNavigationState(state);
    navigation.navigate(Navigation.TransferFlow);
  }

  return {
    startOneTimeTransfer: () => openFlow(NavigationState.OneTimeTransferFlow),
    startRecurringTransfer() {
      void sendEvent(AnalyticsEvent.FundsScheduleTransferStart);
      return openFlow(NavigationState.RecurringTransferFlow);
    },
  };
}
