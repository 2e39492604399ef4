/*
 * Stores the chosen amount, records which kind of transfer is under way and then opens the
 * matching transfer screen.
 */
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import {
  Navigation,
  NavigationState,
  TransferActivityType,
  type RecurringTransferScheduleInterval,
} from '@/app/vocabulary';

/** Hands an amount over to the transfer screens. Without an interval it is a one-time transfer. */
export function useSetUpTransfer() {
  const { setStoredFundsTransfer, isOnboarding } = useAccounts();
  const { setNavigationState } = useNavigationContext();
  const navigation = useAppNavigation();

  // The amount is taken as it comes, so callers must validate it first.
  return async (amountCents: number, interval: RecurringTransferScheduleInterval | undefined) => {
    // A recurring transfer is stored with its type and interval, a one-time transfer with the
    // amount alone. Storing is not waited for, but the navigation state is, so that it has been
    // set before the next screen opens.
    if (interval) {
      const transferActivityType = TransferActivityType.ScheduleRecurringTransfer;
      void setStoredFundsTransfer({ amountCents, transferActivityType, interval });
      await setNavigationState(NavigationState.RecurringTransferFlow);
    } else {
      void setStoredFundsTransfer({ amountCents });
      await setNavigationState(NavigationState.OneTimeTransferFlow);
    }

    // During onboarding the transfer flow opens instead of the options screen, which is otherwise
    // asked to show a back button.
    if (isOnboarding) navigation.navigate(Navigation.TransferFlow);
    else navigation.navigate(Navigation.TransferOptions, { showBackButton: true });
  };
}
