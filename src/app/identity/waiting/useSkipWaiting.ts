import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useResetToDashboard } from '@/app/frame/navigation/useResetToDashboard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { NavigationState, strings, TransferActivityType } from '@/app/vocabulary';

const { VERIFY_ACCOUNT } = strings;
const CHANGE_IS_LOST =
  'If you skip, your verification will continue processing, but your recurring transfer will stay as it was.';

/** Leaves for the dashboard, asking first when that drops a transfer or a schedule's change. */
export function useSkipWaiting() {
  const { storedFundsTransfer, setStoredFundsTransfer } = useAccounts();
  const { navigationState, includeKYCFlow } = useNavigationContext();
  const goToDashboard = useResetToDashboard();
  const { openModal } = useOverlay();

  // A record that verification does not hold up is a draft, or an order whose answer was lost.
  const isHeldUp = includeKYCFlow && navigationState === NavigationState.MoveFundsKYC;
  if (!isHeldUp || !storedFundsTransfer) return goToDashboard;

  const isChange = storedFundsTransfer.transferActivityType === TransferActivityType.EditRecurring;

  return () =>
    openModal({
      title: VERIFY_ACCOUNT.ARE_YOU_SURE_MODAL_TITLE,
      message: isChange ? CHANGE_IS_LOST : VERIFY_ACCOUNT.ARE_YOU_SURE_MODAL_MESSAGE,
      buttonText: VERIFY_ACCOUNT.SKIP,
      onPress() {
        setStoredFundsTransfer(null);
        goToDashboard();
      },
    });
}
