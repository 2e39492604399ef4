import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { NavigationState, strings } from '@/app/vocabulary';

const { VERIFY_ACCOUNT } = strings;

/** Leaves for the dashboard, asking first when that cancels a transfer. */
export function useSkipWaiting() {
  const { setStoredFundsTransfer } = useAccounts();
  const { navigationState, setNavigationState } = useNavigationContext();
  const navigation = useAppNavigation();
  const { openModal } = useOverlay();

  function goToDashboard() {
    void setNavigationState(NavigationState.SignedIn);
    navigation.resetToTabs();
  }

  function confirmCancellation() {
    openModal({
      title: VERIFY_ACCOUNT.ARE_YOU_SURE_MODAL_TITLE,
      message: VERIFY_ACCOUNT.ARE_YOU_SURE_MODAL_MESSAGE,
      buttonText: VERIFY_ACCOUNT.SKIP,
      onPress() {
        setStoredFundsTransfer(null);
        goToDashboard();
      },
    });
  }

  return navigationState === NavigationState.MoveFundsKYC ? confirmCancellation : goToDashboard;
}
