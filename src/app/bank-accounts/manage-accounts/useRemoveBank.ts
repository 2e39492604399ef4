import { useState } from 'react';
import {
  FundsTransferTargetsDocument,
  UnlinkBankAccountDocument,
} from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { Navigation, SnackbarType, strings } from '@/app/vocabulary';

const { LINK_BANK_ACCOUNT, MANAGE_ACCOUNTS } = strings;

/** Unlinks a bank, once the user has confirmed it. */
export function useRemoveBank() {
  const { refetchAccounts } = useAccounts();
  const { openModal, enqueueSnackbar } = useOverlay();
  const { mutate } = useApiMutation(UnlinkBankAccountDocument, {
    screen: Navigation.ManageBankAccounts,
    refetchQueries: [FundsTransferTargetsDocument],
  });
  // Another account's bank may be removed next.
  const { submit, busy } = useSubmitGuard({ repeatable: true });
  const [lastFailure, setLastFailure] = useState<string | null>(null);
  const clearFailure = () => setLastFailure(null);

  async function showSuccess() {
    clearFailure();
    enqueueSnackbar({ type: SnackbarType.Success, body: MANAGE_ACCOUNTS.SUCCESSFULLY_REMOVED });
    // Until this is in, the card would offer to remove the bank again.
    await refetchAccounts().catch(() => undefined);
  }

  function showFailure(failure: RequestFailure) {
    if (failure.handled) return;
    setLastFailure(
      failure.kind === 'refused'
        ? LINK_BANK_ACCOUNT.UNLINK_TRUSTLINE_ERROR + failure.text
        : failure.text,
    );
    enqueueSnackbar({
      type: SnackbarType.Error,
      body: MANAGE_ACCOUNTS.FAILED_TO_REMOVE,
      onDismiss: clearFailure,
    });
  }

  function remove(trustlineId: string) {
    void submit(() => mutate({ input: { trustlineId: Number(trustlineId) } }), {
      onSuccess: showSuccess,
      onFailure: showFailure,
    });
  }

  function confirmRemoval(trustlineId: string) {
    openModal({
      title: LINK_BANK_ACCOUNT.MODAL_ARE_YOU_SURE,
      message: LINK_BANK_ACCOUNT.UNLINK_WARNING_MESSAGE,
      buttonText: LINK_BANK_ACCOUNT.UNLINK_CONFIRM,
      onPress: () => remove(trustlineId),
    });
  }

  return {
    confirmRemoval,
    removing: busy,
    /** Why the attempt before this one failed, while its snackbar has yet to be dismissed. */
    failure: busy ? lastFailure : null,
    clearFailure,
  };
}
