import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useResetToDashboard } from '@/app/frame/navigation/useResetToDashboard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { NavigationState, strings } from '@/app/vocabulary';

const { VERIFY_ACCOUNT } = strings;

/** Leaves for the dashboard, asking first when that cancels a transfer. */
export function useSkipWaiting() {
  const { setStoredFundsTransfer } = useAccounts();
  const { navigationState } = useNavigationContext();
  const goToDashboard = useResetToDashboard();
  const { openModal } = useOverlay();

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
