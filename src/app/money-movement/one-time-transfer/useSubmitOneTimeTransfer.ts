import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import {
  AnalyticsEvent,
  Navigation,
  NavigationState,
  TransferActivityType,
} from '@/app/vocabulary';
import { exceedsWeeklyAllowance } from '../targets/exceedsWeeklyAllowance';
import { useLeaveTransferForm } from '../transfer-form/useLeaveTransferForm';
import type { OneTimeTransfer } from './useTransferFunds';

function recordOf(transfer: OneTimeTransfer): FundsTransferParams {
  const { amountCents, fromSelection: from, toSelection: to } = transfer;
  return {
    transferActivityType: TransferActivityType.OneTime,
    amountCents,
    fromAccountDescription: from.label,
    toAccountDescription: to.label,
    fromBankAccountId: from.value,
    toBankAccountId: to.value,
    fromAccountType: from.type,
    toAccountType: to.type,
    fromAccountId: from.accountId,
    toAccountId: to.accountId,
    isWithdraw: !from.isBankAccount,
    isInternalTransfer: !from.isBankAccount && !to.isBankAccount,
  };
}

/**
 * What a valid one-time form does with its transfer. With `setsKycState`, a detour through identity
 * verification is also written into the navigation state.
 */
export function useSubmitOneTimeTransfer({ setsKycState = false } = {}) {
  const { kycState, weeklyTransferInLeftCents } = useAccounts();
  const { setNavigationState } = useNavigationContext();
  const { resetForm } = useSignUpForm();
  const { sendMonetaryEvent } = useAnalytics();
  const leaveForm = useLeaveTransferForm(Navigation.VerifyInfo);

  return (transfer: OneTimeTransfer) => {
    const needsKyc =
      transfer.fromSelection.isBankAccount &&
      exceedsWeeklyAllowance(transfer.amountCents, { kycState, weeklyTransferInLeftCents });

    sendMonetaryEvent(AnalyticsEvent.TransferInTransferButton, transfer.amountCents);
    resetForm();
    if (needsKyc && setsKycState) void setNavigationState(NavigationState.MoveFundsKYC);
    leaveForm(recordOf(transfer), { needsKyc });
  };
}
