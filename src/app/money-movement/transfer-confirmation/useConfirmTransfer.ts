import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { Navigation, TransferActivityType } from '@/app/vocabulary';
import { successMessage } from './successMessage';
import { useSendTransfer } from './useSendTransfer';
import { useTransferAnalytics } from './useTransferAnalytics';

const { OneTime, ScheduleRecurringTransfer, CancelRecurring } = TransferActivityType;

/** Carries a transfer out once, however often its button is pressed, and then leaves the screen. */
export function useConfirmTransfer(transfer: FundsTransferParams) {
  const navigation = useAppNavigation();
  const { storedFundsTransfer, setStoredFundsTransfer, setStoredActiveInvestment } = useAccounts();
  const { enqueueSnackbar } = useOverlay();
  const { parseAndLogError } = useParseError();
  const { submit, locked } = useSubmitGuard({ isOrder: true });
  useStayOnScreen(locked);
  const send = useSendTransfer();
  const report = useTransferAnalytics();
  const kind = transfer.transferActivityType ?? OneTime;

  function navigateAway(transactionId: string | undefined) {
    if (kind === CancelRecurring) {
      navigation.resetToTabs({ name: Navigation.TransferOptions });
      return;
    }
    const message = successMessage(transfer);
    navigation.resetToTabs({
      name: Navigation.FundsTransferSuccess,
      params: { message, transactionId, transactionAmountInCents: transfer.amountCents },
    });
  }

  function logAnalyticsAndNavigate(transactionId: string | undefined) {
    if (kind === OneTime) {
      report(transfer);
      setStoredActiveInvestment(null);
    }
    // A schedule can be changed from its list while an unrelated transfer waits in the store.
    const isNew = kind === OneTime || kind === ScheduleRecurringTransfer;
    if (isNew || storedFundsTransfer?.id === transfer.id) setStoredFundsTransfer(null);
    navigateAway(transactionId);
  }

  const confirm = (scheduleStartOn: string | undefined) =>
    submit(() => send({ ...transfer, scheduleStartOn }), {
      onSuccess: logAnalyticsAndNavigate,
      // The failure's own words are reported; the user gets a general text.
      onFailure: ({ text, handled }) =>
        handled || enqueueSnackbar({ body: parseAndLogError(text) }),
    });

  return { confirm, locked };
}
